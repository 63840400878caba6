import type { CardNudge } from '@/core/home/card-types';
import { palette } from '@/theme/palettes';
import { theme } from '@/theme/theme';

/** What the words that rate a figure look like. Any other word has the usual colour. */
const ratings: Record<string, string> = {
  great: theme['color-text-primary'],
  good: theme['color-text-warning'],
  poor: theme['color-text-error'],
};

export const ratingColour = (word = '') =>
  Object.hasOwn(ratings, word) ? { color: ratings[word] } : undefined;

const dark = theme['color-text-default'];
const light = theme['color-text-inverse'];

/** The boxes in which a card says how urgent something is. */
export const boxes = {
  primary: { border: palette.success04, background: palette.success01, text: dark },
  warning: { border: palette.warning02, background: palette.warning01, text: dark },
  critical: { border: palette.error04, background: palette.error02, text: dark },
  danger: { border: palette.error09, background: palette.error09, text: light },
  error: { border: palette.error02, background: palette.error01, text: dark },
} satisfies Record<NonNullable<CardNudge['type']>, object>;
