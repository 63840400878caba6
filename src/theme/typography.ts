/*
 * Combines text sizes with colour variants into one frozen table of styles. Each base names its
 * font, its size and the variants it comes in; a variant leads through `colours` to a key of the
 * palette, and `exceptions` then overrides single fields. This runs once on import, so the styles
 * keep the colours of the edition that `palette` stood for at that moment.
 */
import { Platform, type TextStyle } from 'react-native';

import { fonts } from './fonts';
import { palette, type PaletteKey } from './palettes';

/** The phones mirror "right" in a right-to-left language by themselves, the browser only "end". */
const alignedToEnd = { textAlign: Platform.OS === 'web' ? ('end' as 'right') : 'right' } as const;

const { regular, medium, semiBold } = fonts;

const neutral = ['Inverse', 'Secondary', 'Default'] as const;
const heading = [...neutral, 'Inactive'] as const;
const all = [...heading, 'TintedPrimary', 'TintedError', 'TintedWarning', 'TintedInfo'] as const;

/**
 * `size` is the font size, then the line height. `as const` keeps the variants literal, because
 * `TypographyName` is built from them; a new variant also needs its entry in `colours`.
 */
const bases = {
  display: { ...semiBold, size: [48, 60], letterSpacing: -0.4, variants: heading },
  h1: { ...semiBold, size: [42, 54], letterSpacing: 0, variants: neutral },
  h2: { ...semiBold, size: [36, 48], letterSpacing: 0, variants: heading },
  h3: { ...semiBold, size: [32, 42], letterSpacing: 0, variants: heading },
  h4: { ...semiBold, size: [28, 36], letterSpacing: 0, variants: heading },
  h5: { ...semiBold, size: [24, 32], letterSpacing: 0, variants: heading },
  h6: { ...semiBold, size: [20, 28], letterSpacing: 0, variants: [...heading, 'TintedError'] },
  subhead: { ...semiBold, size: [18, 24], letterSpacing: 0.16, variants: all },
  title1: { ...semiBold, size: [16, 24], letterSpacing: 0.24, variants: [...all, 'DefaultNew'] },
  title2: { ...semiBold, size: [14, 20], letterSpacing: 1.2, variants: [...all, 'Primary'] },
  body1: { ...regular, size: [16, 24], letterSpacing: 0.24, variants: all },
  body2: { ...regular, size: [14, 20], letterSpacing: 0.24, variants: all },
  button1: {
    ...semiBold,
    size: [14, 16],
    letterSpacing: 0.8,
    variants: [...heading, 'Tinted', 'TintedError'],
  },
  button2: {
    ...medium,
    size: [14, 16],
    letterSpacing: 0,
    variants: [...heading, 'TintedPrimary', 'TintedInfo'],
  },
  overline: { ...medium, size: [12, 16], letterSpacing: 0.12, variants: [...all, 'Inactive2'] },
  caption: { ...regular, size: [12, 16], letterSpacing: 0.4, variants: all },
} as const;

/**
 * `satisfies` admits only colour names that both editions have, and still keeps the exact keys for
 * the lookup by variant.
 */
const colours = {
  Default: 'base10',
  Secondary: 'base06',
  Inactive: 'base04',
  Inverse: 'white',
  TintedPrimary: 'primary06',
  TintedError: 'error06',
  TintedWarning: 'warning06',
  TintedInfo: 'info06',
  Tinted: 'primary06',
  Primary: 'base10',
  DefaultNew: 'base10',
  Inactive2: 'base03',
} as const satisfies Record<string, PaletteKey>;

type Base = keyof typeof bases;
/**
 * Each base is joined with its own variants only: `h2Inactive` is a name, `h1Inactive` is not.
 */
export type TypographyName = {
  [B in Base]: `${B}${(typeof bases)[B]['variants'][number]}`;
}[Base];

/**
 * Only the fields that differ stand here. `title1DefaultNew` becomes 24 on 32 but keeps the
 * semi-bold face and the letter spacing of 0.24 from `title1`.
 */
const exceptions: Partial<Record<TypographyName, TextStyle>> = {
  title1DefaultNew: { fontSize: 24, lineHeight: 32 },
  title1TintedError: { fontWeight: 'bold' },
  title2TintedWarning: { color: palette.warning04 },
  title2TintedError: { color: palette.error04 },
  title2TintedInfo: { color: palette.info04 },
  button1Default: { lineHeight: 20 },
  button1Tinted: { lineHeight: 20 },
  button1TintedError: { lineHeight: 20 },
  button2TintedPrimary: { ...regular, fontWeight: '500', ...alignedToEnd },
  button2TintedInfo: { ...regular, fontWeight: '500', ...alignedToEnd },
  body1Default: { marginStart: 10 },
  overlineInactive2: { letterSpacing: 0.21 },
};

/**
 * `size` and `variants` are taken out first, so that `font` holds nothing but real style fields
 * and can be spread as it is.
 */
const styles = Object.entries(bases).flatMap(([base, { variants, size, ...font }]) =>
  variants.map((variant) => {
    const name = `${base}${variant}` as TypographyName;
    const [fontSize, lineHeight] = size;
    // The exceptions must come last to win: `title2TintedError` first gets `error06` from
    // `colours`, then `error04`.
    const style: TextStyle = {
      ...font,
      fontSize,
      lineHeight,
      fontStyle: 'normal',
      color: palette[colours[variant]],
      ...exceptions[name],
    };
    // Frozen one by one, since freezing the whole table doesn't reach into its styles.
    return [name, Object.freeze(style)];
  }),
);

/** Every text style of the app, named by its size and its colour: `title1TintedPrimary`. */
export const typography = Object.freeze(
  Object.fromEntries(styles) as Record<TypographyName, Readonly<TextStyle>>,
);
