/*
 * Shows the picture, name and rating of the car selected in the store, as a button that opens the
 * list of cars. Nothing is selected here: the list changes the store, and the chip follows because
 * it reads the car from there. It needs both the modal provider and a route around it.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { CarPicture } from '@/components/cars/car-picture';
import { Icon } from '@/components/icon/icon';
import { useModals } from '@/components/modals/modal-context';
import { picture } from '@/components/pictures/picture';
import { track, trackCT } from '@/core/analytics/analytics';
import { sameId } from '@/core/api/read';
import { useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

/**
 * Made once outside the component; making it during render would give React a new component type
 * each time and remount the star.
 */
const Star = picture('starFill', 12);

interface Props {
  showRating?: boolean;
}

/** The selected car. A press lets the host pick another one for the whole app. */
export function CarSelection({ showRating = true }: Props) {
  const { openCarList } = useModals();
  // `useRoute` throws outside a screen, which is why the samples and the test supply a route
  // context.
  const { name: screenName } = useRoute();
  // `sameId` is used since the two ids may differ in type: the header's test lists cars with the
  // number 3 and selects "3", which `===` would not match.
  const car = useAppSelector(({ App, Car }) => Car.items.find(({ id }) => sameId(id, App.carId)));
  // With no cars loaded, or a selected id that isn't among them, the chip is left out. The return
  // has to stay below the hooks, which must run on every render.
  if (!car) return null;

  // Both events go out before the list opens, and only the first one names the screen.
  const open = () => {
    track('link_clicked', { activity: 'your_cars', screenName });
    trackCT('link_clicked', {
      'Event Screen': 'CarSelection',
      category_id: 'your_cars',
      activity: 'click',
    });
    openCarList();
  };
  return (
    <Button
      onPress={open}
      aria-label={translate('own', 'change-car', { name: car.name })}
      style={styles.chip}
    >
      <CarPicture address={car.image_url} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={[typography.title2Default, styles.name]}>
            {car.name}
          </Text>
          <Icon name="chevron-down" size={18} />
        </View>
        {showRating && car.ratings ? (
          <View style={styles.row}>
            <Star />
            <Text style={typography.captionSecondary}>{car.ratings}</Text>
          </View>
        ) : null}
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  chip: { maxWidth: '100%', gap: 8 },
  picture: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: theme['color-border'],
    backgroundColor: theme['color-background-section'],
  },
  texts: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  name: { flexShrink: 1, letterSpacing: 0.2 },
});
