/*
 * Gives the sections a common title, announced as a heading by screen readers.
 */
import { StyleSheet, Text } from 'react-native';

import { typography } from '@/theme/typography';

export const SectionTitle = ({ children }: { children?: string }) => (
  <Text role="heading" style={[typography.h6Default, styles.title]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
});
