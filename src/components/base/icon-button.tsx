import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { Icon, type IconName } from '@/components/icon/icon';

interface Props extends Omit<TouchableOpacityProps, 'children'> {
  icon: IconName;
  /** What a screen reader says, as nothing is written on the button. */
  label: string;
  size?: number;
  color?: string;
}

/** An icon that can be pressed, in a thumb's reach around it. */
export const IconButton = ({ icon, label, size, color, style, ...touchable }: Props) => (
  <TouchableOpacity
    activeOpacity={0.6}
    accessibilityRole="button"
    aria-label={label}
    {...touchable}
    style={[styles.target, style]}
  >
    <Icon name={icon} size={size} color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
