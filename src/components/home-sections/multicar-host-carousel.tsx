/*
 * Shows a band of cards, one for each host in the server's list, with portrait, rating, cars and
 * earnings as far as they are given. The carousel works out one width for all cards and hands it
 * down. The button on a card leads either into the form for adding a car or to a page of details,
 * depending on the `AddCar` part of the store and not on the host whose card was pressed.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Button } from '@/components/base/button';
import { Card } from '@/components/card/card';
import { CardRow, useCardWidth } from '@/components/card/card-row';
import { Icon } from '@/components/icon/icon';
import { reportOnHome } from '@/core/home/report';
import type { MulticarCarousel, MulticarHost } from '@/core/home/types';
import { useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/** Hosts who do well with several cars, and the way to be one. */
export function MulticarHostCarousel({ data }: { data: MulticarCarousel }) {
  const { heading, carousel_list: hosts } = data;
  // Depends on the number of hosts, so it is computed here, where the whole list is known, and not
  // in the single card.
  const cardWidth = useCardWidth(hosts.length, 56);
  return (
    <View style={styles.band}>
      {heading ? (
        <Text role="heading" style={[typography.subheadInverse, styles.heading]}>
          {heading}
        </Text>
      ) : null}
      <CardRow items={hosts} keyOf={(_, index) => String(index)} style={styles.row}>
        {(host) => <MulticarHostCarouselItem itemDetails={host} cardWidth={cardWidth} />}
      </CardRow>
    </View>
  );
}

interface ItemProps {
  itemDetails: MulticarHost;
  /**
   * Set from outside so that all cards in the row are equally wide, however much text each holds.
   */
  cardWidth: number;
}

/**
 * Draws one host. Portrait, rating and the row of cars are left out when missing or empty, so
 * their gaps vanish too; the texts at the foot keep their places even without content.
 */
function MulticarHostCarouselItem({ itemDetails, cardWidth }: ItemProps) {
  const { navigate } = useAppNavigation();
  // Takes the whole slice, not just `ab_test`, because the form receives it as its `res`
  // parameter. Each card therefore renders again whenever the slice changes.
  const addCar = useAppSelector(({ AddCar }) => AddCar);
  const { host_image, title, subtexts, car_images, cta } = itemDetails;

  // Reports the press before leaving the screen. The report is the same for both destinations, so
  // it doesn't tell which one was opened.
  function press() {
    reportOnHome(
      { activity: 'multicar_carousel_item_know_how' },
      { category_id: 'multicar_carousal', activity: 'click' },
    );
    // A truthy `ab_test` opens the first step of the form, marked as coming from the multicar way;
    // a missing or falsy one opens the details, which need no parameters.
    if (addCar.ab_test) navigate('AddCarForm1', { formNo: 1, res: addCar, isMulticar: true });
    else navigate('MulticarDetails');
  }
  return (
    <Card style={[styles.card, { width: cardWidth }]}>
      {host_image ? <Image source={{ uri: host_image }} style={styles.portrait} /> : null}
      <View style={styles.name}>
        <Text style={[typography.title1Default, styles.shrinks]}>{title}</Text>
        {subtexts?.rating ? (
          <>
            <Text style={typography.body2Default}>{subtexts.rating}</Text>
            <Image source={pictures.starFill} style={styles.star} resizeMode="contain" />
          </>
        ) : null}
      </View>
      {car_images.length > 0 && (
        <View style={styles.cars}>
          {car_images.map((address, index) => (
            <Image key={index} source={{ uri: address }} style={styles.car} resizeMode="contain" />
          ))}
        </View>
      )}
      <View style={styles.foot}>
        <View style={styles.texts}>
          <Text style={typography.captionSecondary}>{subtexts?.desc1}</Text>
          <Text style={typography.captionSecondary}>{subtexts?.desc2}</Text>
          <Text style={typography.captionDefault}>
            <Text style={typography.title1TintedPrimary}>{subtexts?.earning}</Text>{' '}
            {subtexts?.duration}
          </Text>
        </View>
        <Button
          title={cta?.text}
          right={<Icon name="arrow-right" size={18} color={theme['color-icon-primary']} />}
          onPress={press}
          style={styles.button}
          textStyle={typography.button1Tinted}
        />
      </View>
    </Card>
  );
}

/**
 * The numbers for the portrait belong together. It is 40 high and starts 16 above the card, so 24
 * of it lie inside, and the card's top padding of 28 leaves 4 before the name. The row's top
 * padding of 28 holds the 16 that stick out, with 12 to spare. Change one and check the others;
 * hiding the card's overflow would cut the portrait.
 */
const styles = StyleSheet.create({
  band: { paddingTop: 16, backgroundColor: theme['color-background-base'] },
  heading: { marginHorizontal: 16 },
  /** The portraits stand above their cards. */
  row: { paddingTop: 28 },
  card: { gap: 8, padding: 16, paddingTop: 28 },
  portrait: {
    position: 'absolute',
    top: -16,
    start: 16,
    width: 40,
    height: 40,
    borderWidth: 2,
    borderColor: theme['color-background-white'],
    borderRadius: 20,
    backgroundColor: theme['color-background-section'],
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinks: { flexShrink: 1, marginEnd: 4 },
  star: { width: 14, height: 14 },
  cars: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  car: { width: 40, height: 24 },
  foot: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 8 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 2 },
  button: { gap: 4, marginBottom: -12 },
});
