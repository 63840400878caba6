import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icon/icon';

interface MarkProps {
  status: boolean;
  /** Fills the ticked box. */
  color: string;
  /** Borders the empty box. */
  uncheckedColor: string;
}

/** The box alone, for a row that takes the press itself. */
export const CheckboxMark = ({ status, color, uncheckedColor }: MarkProps) => (
  <View
    style={[
      styles.box,
      status ? { backgroundColor: color } : { borderWidth: 1, borderColor: uncheckedColor },
    ]}
  >
    {status && <Icon name="check" size={18} color="#ffffff" />}
  </View>
);

interface Props extends MarkProps {
  /** What the host agrees to or chooses, for screen readers. */
  label: string;
  onPress: () => void;
}

/** A box whose tick belongs to the caller. */
export const Checkbox = ({ label, onPress, ...mark }: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={mark.status}
    aria-label={label}
    onPress={onPress}
    style={styles.target}
  >
    <CheckboxMark {...mark} />
  </Pressable>
);

const styles = StyleSheet.create({
  /** Wide enough for a thumb, without taking more room than the box. */
  target: { padding: 12, margin: -12 },
  box: {
    width: 20,
    height: 20,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
