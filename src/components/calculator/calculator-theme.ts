import type { StyleProp, TextStyle } from 'react-native';

import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/** How the calculator looks on its page's background. */
export interface CalculatorTheme {
  /** Of the fields and their titles. */
  backgroundColor: string;
  borderColor: string;
  /** The fields' titles and values. */
  captionStyle: StyleProp<TextStyle>;
  bodyStyle: StyleProp<TextStyle>;
  /** The pill under the finger. */
  markerBackgroundColor: string;
  /** The box with the earnings. */
  sectionBackgroundColor: string;
  h3Style: StyleProp<TextStyle>;
  buttonStyle: StyleProp<TextStyle>;
  captionTintedStyle: StyleProp<TextStyle>;
}

/** For pages with a white background. */
export const whiteCalculator: CalculatorTheme = {
  backgroundColor: theme['color-background-white'],
  borderColor: theme['color-text-inactive'],
  captionStyle: typography.captionDefault,
  bodyStyle: typography.body2Default,
  markerBackgroundColor: theme['color-background-white'],
  sectionBackgroundColor: theme['color-background-white'],
  h3Style: typography.h3Default,
  buttonStyle: typography.button2Default,
  captionTintedStyle: typography.captionTintedInfo,
};
