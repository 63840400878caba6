import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { theme } from '@/theme/theme';

interface MarkProps {
  status: boolean;
  color?: string;
}

/** The circle alone, for a row that takes the press itself. */
export const RadioMark = ({ status, color = theme['color-background-primary'] }: MarkProps) => (
  <View style={[styles.ring, status && { borderColor: color }]}>
    {status && <View style={[styles.dot, { backgroundColor: color }]} />}
  </View>
);

interface Props extends MarkProps {
  /** The choice, for screen readers. */
  label: string;
  onPress: () => void;
  customStyles?: StyleProp<ViewStyle>;
}

/** One of several choices; which one is chosen belongs to the caller. */
export const RadioButton = ({ label, onPress, customStyles, ...mark }: Props) => (
  <Pressable
    role="radio"
    aria-checked={mark.status}
    aria-label={label}
    onPress={onPress}
    style={[styles.target, customStyles]}
  >
    <RadioMark {...mark} />
  </Pressable>
);

const styles = StyleSheet.create({
  /** Wide enough for a thumb, without taking more room than the circle. */
  target: { padding: 10, margin: -10 },
  ring: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: theme['color-background-titlebar'],
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 13, height: 13, borderRadius: 6.5 },
});
