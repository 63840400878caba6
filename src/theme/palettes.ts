/*
 * Builds two frozen colour tables from strings of hex colours and picks one as `palette` while the
 * module loads. Both tables spread in the same shared ramps and then add a `primary` ramp of their
 * own. The choice is made once, so a `tenantWord` that changed later would not change `palette`.
 */
import { tenantWord } from '@/platform/device/tenant-word';

/**
 * The position in the string gives the step: the sixth `info` colour has index 5 and becomes
 * `info06`. An eleventh would get the key `infoundefined`.
 */
const steps = ['01', '02', '03', '04', '05', '06', '07', '08', '09', '10'] as const;
type Step = (typeof steps)[number];

/** Ten colours from the lightest, 01, to the darkest, 10. */
const ramp = <Name extends string>(name: Name, colours: string) =>
  Object.fromEntries(
    colours.split(' ').map((colour, index) => [`${name}${steps[index]}`, colour]),
  ) as Record<`${Name}${Step}`, string>;

const shared = {
  ...ramp(
    'info',
    '#f0f4ff #d7e0fa #b8c6f2 #93a3e6 #6f81d6 #5160c2 #3b46ad #282f8f #1f2166 #1b1b47',
  ),
  ...ramp(
    'error',
    '#fff3f0 #ffd3cc #fcafa7 #f7847c #f05651 #e02d2d #d11111 #b30000 #850303 #520a0a',
  ),
  ...ramp(
    'success',
    '#ecfce6 #c7f7b2 #9bed72 #77d640 #56b319 #408a08 #326604 #274a04 #1f3605 #182605',
  ),
  ...ramp(
    'link',
    '#f0f7ff #cce4ff #a8ceff #79adfc #4a89f7 #2a6aeb #1650d9 #0837bd #032699 #071c70',
  ),
  ...ramp(
    'warning',
    '#fff5db #fce1a2 #f5c567 #e09f2d #c77c0c #a35c00 #804400 #592f05 #42240a #2e1a0a',
  ),
  ...ramp(
    'base',
    '#f5f5f5 #e0e0e0 #c7c7c7 #a8a8a8 #858585 #666666 #4d4d4d #383838 #292929 #1f1f1f',
  ),
  white: '#ffffff',
  black: '#000000',
};

/** Green. Some screens name it, and stay green in the car maker's edition too. */
export const operatorPalette = Object.freeze({
  ...shared,
  ...ramp(
    'primary',
    '#e6ffea #b9fac2 #8bf095 #55e05f #28c72d #10a310 #0b7a07 #0c5906 #0d4207 #0d2e07',
  ),
  error201: '#FF4F5D',
  warning201: '#FFB769',
});

/** The car maker's red. */
export const krPalette = Object.freeze({
  ...shared,
  ...ramp(
    'primary',
    '#fdf2f3 #f7c2c7 #f2929a #ec626d #e63140 #e10013 #cb0000 #9a0000 #680000 #360000',
  ),
});

/**
 * Taken from the table with fewer keys, so each of these names has a colour in both editions.
 */
export type PaletteKey = keyof typeof krPalette;
/**
 * The two optional names are absent from `krPalette`, so reading them from `palette` can give
 * undefined.
 */
type Palette = Readonly<Record<PaletteKey, string> & { error201?: string; warning201?: string }>;

/** The colours of the running edition. */
export const palette: Palette = tenantWord === 'krmotor' ? krPalette : operatorPalette;
