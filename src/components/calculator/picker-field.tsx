/*
 * Draws a button that looks like an outlined form field, with the chosen value beside an icon. It
 * keeps no state and opens nothing itself: a press goes to `onPress`, and a new choice shows once
 * the parent passes another `value`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { CalculatorTheme } from './calculator-theme';

interface Props {
  theme: CalculatorTheme;
  title: string;
  value?: string;
  icon: ReactNode;
  disabled?: boolean;
  onPress: () => void;
}

/** A value that a press changes, with its title on the border. */
export const PickerField = ({ theme, title, value = '', icon, disabled, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={`${title}: ${value}`}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [
      styles.field,
      { backgroundColor: theme.backgroundColor, borderColor: theme.borderColor },
      pressed && styles.pressed,
    ]}
  >
    <Text
      style={[theme.captionStyle, styles.title, { backgroundColor: theme.backgroundColor }]}
      numberOfLines={1}
    >
      {title}
    </Text>
    <Text style={[theme.captionStyle, styles.value]} numberOfLines={1}>
      {value}
    </Text>
    <View style={styles.icon}>{icon}</View>
  </Pressable>
);

/**
 * `top: -9` lifts the title onto the border, and its background, the same colour as the field's,
 * hides the line behind the letters. Without that background the border would run through the
 * text.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingStart: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  pressed: { opacity: 0.6 },
  title: { position: 'absolute', top: -9, start: 8, maxWidth: '90%', paddingHorizontal: 4 },
  value: { flex: 1, fontSize: 16, lineHeight: 24 },
  icon: { padding: 8 },
});
