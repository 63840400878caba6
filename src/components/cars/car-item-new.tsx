/*
 * Draws one car as a row with its picture, name, optional highlight and rating, purely from its
 * props. The test for an inactive car is exported, so the list that makes the rows pressable can
 * apply the same rule that decides their look.
 */
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import type { HostCar } from '@/core/cars/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { CarPicture } from './car-picture';

/**
 * Exactly 2 counts as inactive; a car with another status, or with none, counts as active.
 * `CarRows` disables the row's button by this test, so a change here alters both the look and what
 * can be picked.
 */
export const isInactive = (car: HostCar) => car.status === 2;

interface Props {
  car?: HostCar;
  isCurrent: boolean;
  /**
   * Applied last, so it wins over the row's own styles and the tint of the current car.
   */
  style?: StyleProp<ViewStyle>;
}

/** A car's row in the sheet that selects one. */
export function CarItemNew({ car, isCurrent, style }: Props) {
  if (!car) return null;
  // Changes the look only: a veil over the picture and another text style for the name. The button
  // around the row is what blocks the press.
  const inactive = isInactive(car);
  // A rating that is missing or 0 reads `N/A`, since `||` treats both as absent. A highlight
  // without text draws no tag.
  return (
    <View style={[styles.row, isCurrent && styles.current, style]}>
      <View>
        <CarPicture address={car.image_url} style={styles.picture} resizeMode="cover" />
        {inactive && <View style={styles.veil} />}
      </View>
      <View style={styles.texts}>
        <Text style={typography[inactive ? 'title1Inactive' : 'title1Default']}>{car.name}</Text>
        {Boolean(car.highlight?.text) && (
          <Text style={[typography.captionDefault, styles.tag]}>{car.highlight?.text}</Text>
        )}
      </View>
      <View style={styles.rating}>
        <Image source={pictures.starFill} style={styles.star} resizeMode="contain" />
        <Text style={typography.title2Default}>{car.ratings || 'N/A'}</Text>
      </View>
    </View>
  );
}

/**
 * `veil` fills the plain `View` around the picture, not the whole row, so the texts stay clear.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderBottomWidth: 1,
    borderColor: theme['color-background-section'],
    backgroundColor: theme['color-background-white'],
  },
  current: { borderRadius: 5, backgroundColor: theme['color-background-section-info'] },
  picture: { width: 50, height: 46, borderRadius: 12 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, .6)' },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    fontWeight: '500',
    backgroundColor: theme['color-background-section'],
  },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  star: { width: 16, height: 12 },
});
