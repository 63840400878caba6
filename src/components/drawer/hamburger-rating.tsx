/*
 * Draws the selected car's stars, its rating and the number of ratings as one pressable row, and
 * leaves the press to the caller.
 */
import { StyleSheet, Text } from 'react-native';

import { Button } from '@/components/base/button';
import { Stars } from '@/components/stars/stars';
import type { HostCar } from '@/core/cars/types';
import { typography } from '@/theme/typography';

interface Props {
  currentCar: HostCar | undefined;
  onPress: () => void;
}

/** How guests rate the selected car; nothing until somebody has. */
export function HamburgerRating({ currentCar, onPress }: Props) {
  // A missing car or rating becomes NaN, which is falsy like 0, so that one check below covers
  // every empty case. The stars get the number, while the text keeps the rating as it came: "4.50"
  // with a count of 12 reads "4.50 (12 Ratings)".
  const ratings = Number(currentCar?.ratings);
  const count = Number(currentCar?.ratings_count);
  if (!ratings || !count) return null;
  return (
    <Button testID="drawer-car-ratings" style={styles.row} onPress={onPress}>
      <Stars rating={ratings} />
      <Text numberOfLines={2} style={[typography.body2Default, styles.text]}>
        {`${currentCar?.ratings} (${count} ${count === 1 ? 'Rating' : 'Ratings'})`}
      </Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingHorizontal: 20, columnGap: 12 },
  text: { flex: 1 },
});
