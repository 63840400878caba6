/*
 * Draws a text between two thin lines that share the room it leaves; the caller's style comes last
 * and so wins over the row's own, such as its margin below.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props {
  heading: string;
  customStyles?: StyleProp<ViewStyle>;
}

/** The heading of a section of a page, in the middle of a rule that spans the page. */
export const SectionHeading = ({ heading, customStyles }: Props) => (
  <View style={[styles.row, customStyles]}>
    <View style={styles.rule} />
    <Text role="heading" style={[typography.captionDefault, styles.heading]}>
      {heading}
    </Text>
    <View style={styles.rule} />
  </View>
);

/**
 * The text may shrink, the lines not below 16: in a row of 320 a long heading gets at most 288, of
 * which 268 are left for words after its padding, and wraps there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 16 },
  rule: { flex: 1, minWidth: 16, height: 1, backgroundColor: theme['color-border'] },
  heading: {
    flexShrink: 1,
    paddingHorizontal: 10,
    backgroundColor: theme['color-background-white'],
    fontWeight: 'bold',
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
