/*
 * Draws a still outline of the page, with a picture, a title, two lines, a calculator and two
 * cards, to fill the space while the page loads.
 */
import { StyleSheet, View } from 'react-native';

import { Shimmer } from '@/components/base/shimmer';

/** Grey blocks where the first sections will be. */
export const LandingPlaceholder = () => (
  <View style={styles.page}>
    <Shimmer otherStyles={styles.picture} />
    <Shimmer otherStyles={styles.title} />
    <Shimmer otherStyles={styles.line} />
    <Shimmer otherStyles={styles.line} />
    <Shimmer otherStyles={styles.calculator} />
    <View style={styles.cards}>
      <Shimmer otherStyles={styles.card} />
      <Shimmer otherStyles={styles.card} />
    </View>
  </View>
);

/**
 * The picture's ratio, height cap and corners repeat those in the journey section. Change them
 * together, or the content will jump when the real picture replaces the block.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', rowGap: 10, paddingHorizontal: 16, overflow: 'hidden' },
  picture: { height: 'auto', aspectRatio: 1.85, maxHeight: 190, borderRadius: 16 },
  title: { width: '80%', height: 32, marginTop: 6, borderRadius: 4 },
  line: { width: '60%', height: 18, borderRadius: 4 },
  calculator: { height: 150, marginTop: 16, borderRadius: 12 },
  cards: { alignSelf: 'stretch', flexDirection: 'row', columnGap: 12, marginTop: 32 },
  card: { flex: 1, width: 'auto', height: 180, borderRadius: 12 },
});
