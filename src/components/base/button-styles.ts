/*
 * Holds the shared looks of buttons and slider parts. The full-width boxes spread one common base
 * and differ in background and border, while their labels are separate text styles. Where a
 * typography style is spread first, the lines after it override it. `helperBottomTriangle` has no
 * size of its own: its coloured top border between two transparent side borders forms a triangle
 * 12 wide and 6 high that points down.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/**
 * `minHeight` rather than `height` lets a long label wrap and the button grow. Without a border,
 * 16 of padding above and below leaves 24 of the 56 for the label.
 */
const fullWidth: ViewStyle = {
  width: '100%',
  minHeight: 56,
  padding: 16,
  justifyContent: 'center',
  borderRadius: 4,
  marginHorizontal: 'auto',
};

/**
 * Kept apart because `marker` spreads it as well, besides its being a style of its own.
 */
const elevation: ViewStyle = { boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.4)' };

/** Full-width buttons with their labels, and the thumb and value bubble of sliders. */
export const buttonStyles = StyleSheet.create({
  primaryBtn: { ...fullWidth, backgroundColor: theme['color-background-primary'] },
  primaryBtnText: {
    color: '#fff',
    textTransform: 'uppercase',
    textAlign: 'center',
    fontWeight: 'bold',
    fontSize: 16,
  },
  secondaryBtn: {
    ...fullWidth,
    backgroundColor: theme['color-background-white'],
    borderWidth: 1,
    borderColor: theme['color-border-primary'],
  },
  secondaryBtnText: {
    ...typography.body1Default,
    // the label stands in the middle
    marginStart: 0,
    textTransform: 'uppercase',
    textAlign: 'center',
    fontWeight: 'bold',
    fontSize: 16,
  },
  defaultBtn: {
    ...fullWidth,
    backgroundColor: theme['color-background-white'],
    borderWidth: 1,
    borderColor: theme['color-border'],
  },
  defaultBtnText: { ...typography.button2Default, textTransform: 'uppercase', textAlign: 'center' },
  inactiveBtn: { ...fullWidth, backgroundColor: theme['color-background-inactive'] },
  inactiveBtnText: { ...typography.button2Inactive, textAlign: 'center' },

  elevation,
  helperContainer: {
    width: 80,
    alignItems: 'center',
    justifyContent: 'center',
    position: 'absolute',
    bottom: 36,
  },
  helperContent: {
    backgroundColor: theme['color-background-base'],
    padding: 8,
    borderRadius: 8,
    color: 'white',
  },
  helperBottomTriangle: {
    borderTopWidth: 6,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopColor: theme['color-background-base'],
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  marker: {
    ...elevation,
    width: 80,
    borderWidth: 1,
    borderColor: theme['color-background-inactive'],
    borderRadius: 18,
    padding: 8,
    backgroundColor: 'white',
  },
});
