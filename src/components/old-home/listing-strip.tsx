/*
 * Lays out listings as a row of cards, each with its id, text and times. The width is worked out
 * once from the number of listings and given to every card, so all are equally wide. A press
 * reports the car and the listing to the caller; nothing is opened here.
 */
import { StyleSheet, Text } from 'react-native';

import { Card } from '@/components/card/card';
import { CardRow, useCardWidth } from '@/components/card/card-row';
import { StartEndTime } from '@/components/time/start-end-time';
import type { Id } from '@/core/api/read';
import type { HomeListing } from '@/core/home/types';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

interface Props {
  items?: HomeListing[];
  /**
   * The car id is undefined for a listing without a car, so a caller has to cope with the listing
   * id alone.
   */
  onPressItem?: (carId: Id | undefined, listingId: Id) => void;
}

/** The host's current listings, side by side. */
export function ListingStrip({ items = [], onPressItem = () => {} }: Props) {
  const cardWidth = useCardWidth(items.length, 56);
  return (
    <CardRow items={items} keyOf={({ listing_id }) => String(listing_id)}>
      {(listing) => <ListingItem {...listing} cardWidth={cardWidth} onPress={onPressItem} />}
    </CardRow>
  );
}

interface ItemProps extends HomeListing {
  cardWidth: number;
  onPress: (carId: Id | undefined, listingId: Id) => void;
}

const ListingItem = ({ listing_id, text, starts, ends, car, cardWidth, onPress }: ItemProps) => (
  <Card onPress={() => onPress(car?.id, listing_id)} style={[styles.card, { width: cardWidth }]}>
    <Text selectable style={typography.title1Default}>
      {`${translate('home', 'your-listing')} ${listing_id}`}
    </Text>
    <Text style={typography.body2Secondary}>{text}</Text>
    <StartEndTime starts={starts} ends={ends} style={styles.times} />
  </Card>
);

/**
 * The auto margin moves the times to the bottom of a card that is taller than its content; the
 * padding keeps 16 between them and the text when it is not.
 */
const styles = StyleSheet.create({
  card: { padding: 16 },
  times: { marginTop: 'auto', paddingTop: 16 },
});
