import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { theme } from '@/theme/theme';

interface Props {
  /** Runs wherever the card is touched, except on its own buttons. */
  onPress?: () => void;
  /**
   * The card has buttons of its own, one of which does what `onPress` does: keys and screen readers
   * use that one, because a button can't hold others.
   */
  hasButtons?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The raised box in which lists and the dashboard show one thing. */
export function Card({ onPress, hasButtons = false, style, children }: Props) {
  if (!onPress) return <View style={[styles.card, style]}>{children}</View>;
  const reach = hasButtons
    ? { accessible: false, tabIndex: -1 as const }
    : { role: 'button' as const };
  return (
    <Pressable
      {...reach}
      onPress={onPress}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme['color-border'],
    borderRadius: 8,
    backgroundColor: theme['color-background-white'],
    boxShadow: '0px 1px 2px rgba(0, 0, 0, .06), 0px 4px 12px rgba(0, 0, 0, .07)',
  },
  pressed: { opacity: 0.8 },
});
