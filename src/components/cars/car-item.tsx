/*
 * Looks a car up in the store and draws its picture, license, name and number of seats. Callers
 * hand over just a key, so the row follows the store when the car's data changes there.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { type Id, sameId } from '@/core/api/read';
import { useAppSelector } from '@/core/store/hooks';
import { fonts } from '@/theme/fonts';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import { CarPicture } from './car-picture';

interface Props {
  /** A car's id, or its place in the host's list. */
  id: Id;
  /** 2 leaves out the number of seats. */
  status?: number;
  /**
   * Applied after the row's own style and so overrides it.
   */
  style?: StyleProp<ViewStyle>;
}

/** A car's row in the filter and on the account's pages. */
export function CarItem({ id, status, style }: Props) {
  const cars = useAppSelector(({ Car }) => Car.items);
  // Both tests run for one car before the next is tried, and the first car that passes either is
  // taken. In a list with the ids 11, 12 and 13, the second car is found by its id 12 or by its
  // index 1, as the index counts from 0.
  const car = cars.find((candidate, index) => sameId(candidate.id, id) || sameId(index, id));
  // Has to stay below the selector, because React needs the same hooks to run in every render. An
  // unknown id draws nothing.
  if (!car) return null;
  // The seats are also left out when their number is missing or 0. `Boolean` keeps a 0 from being
  // drawn outside a `Text`, which React Native rejects.
  return (
    <View style={[styles.row, style]}>
      <View>
        <CarPicture address={car.image_url} style={styles.picture} resizeMode="cover" />
        <Text selectable style={styles.license}>
          {car.license}
        </Text>
      </View>
      <View style={styles.texts}>
        <Text selectable style={styles.name}>
          {car.name}
        </Text>
        {status !== 2 && Boolean(car.seats) && (
          <Text style={styles.seats}>
            {translate('car-selection', 'number--seater', { number: car.seats })}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * `license` swaps the usual colours, with inverse letters on the primary text colour, to look like
 * a plate under the picture.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12 },
  picture: { width: 90, height: 47, backgroundColor: theme['color-background-white'] },
  license: {
    ...fonts.medium,
    alignSelf: 'center',
    marginTop: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 2,
    fontSize: 10,
    color: theme['color-text-inverse'],
    backgroundColor: theme['color-text-primary'],
  },
  texts: { flex: 1, gap: 2 },
  name: { ...fonts.semiBold, fontSize: 16, color: theme['color-text-default'] },
  seats: { ...fonts.regular, fontSize: 14, color: theme['color-text-inactive'] },
});
