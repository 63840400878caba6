/*
 * Draws a hint in a coloured, rounded strip; the text fills the strip's width, so a long hint
 * wraps and `textAlign` has room to act.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';

import { fonts } from '@/theme/fonts';
import { theme } from '@/theme/theme';

interface Props {
  title: string;
  textAlign?: TextStyle['textAlign'];
}

/** A strip with a hint. */
export const Banner = ({ title, textAlign }: Props) => (
  <View style={styles.strip}>
    <Text style={[styles.title, { textAlign }]}>{title}</Text>
  </View>
);

/**
 * `flex: 1` on the title is what stretches it along the row.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    marginVertical: 15,
    borderRadius: 4,
    backgroundColor: theme['color-background-section-info'],
  },
  title: {
    ...fonts.regular,
    flex: 1,
    margin: 10,
    fontSize: 14.5,
    color: theme['color-text-info'],
  },
});
