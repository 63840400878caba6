/*
 * Draws one line of a list in which a single entry can be chosen.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { RadioMark } from '@/components/selection/radio-button';
import { operatorPalette } from '@/theme/palettes';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * It keeps no state: the parent says what is chosen, and a press only calls back. The role and the
 * checked state tell screen readers what the mark shows to the eye.
 */
export const ChoiceRow = ({ label, isChosen, onPress }: Props) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={[typography.body2Default, styles.label]}>{label}</Text>
    <RadioMark status={isChosen} color={operatorPalette.primary06} />
  </Pressable>
);

/**
 * The height is a minimum, so a label that wraps makes its row taller.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    minHeight: 52,
    paddingVertical: 8,
  },
  pressed: { backgroundColor: theme['color-background-section'] },
  label: { flex: 1, fontSize: 16, lineHeight: 24 },
});
