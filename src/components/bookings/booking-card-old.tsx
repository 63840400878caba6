/*
 * Draws one booking as a card, from its type and delivery tag down to its earnings and buttons.
 * Most parts take the booking's fields and decide for themselves whether they have something to
 * show; the card itself only picks the type label and checks for the drop-off row, the notice and
 * the tag's picture. `Title` shows one of two things: the time left for the checklist or, failing
 * that, the delivery's text with its time.
 */
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/base/icon-button';
import { Card } from '@/components/card/card';
import { CarPicture } from '@/components/cars/car-picture';
import { CountDownTimer } from '@/components/time/count-down-timer';
import { OtpTile } from '@/components/time/otp-tile';
import { StartEndTimeline } from '@/components/time/start-end-timeline';
import type { BookingRecord } from '@/core/bookings/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { BookingButtons, type BookingCardCallbacks } from './booking-buttons';
import { BookingEarnings } from './booking-earnings';
import { DisputeNotes, InfoLines, JitTag, JitTrends } from './booking-notes';
import { DeliveryTag } from './delivery-tag';
import { DropOffRow } from './drop-off-row';
import type { CardRoute } from './open-drop-off';

/**
 * The callbacks are optional here, unlike in the list, so the card can also be shown without them.
 */
interface Props extends Partial<BookingCardCallbacks> {
  data: BookingRecord;
  route: CardRoute;
  cardWrapperStyle?: StyleProp<ViewStyle>;
}

/**
 * Maps each `booking_type` to its key among the `booking-card` translations. A new type needs an
 * entry here and a text there.
 */
const typeLabels = {
  upcoming: 'upcoming-booking',
  cancelled: 'cancelled-booking',
  ongoing: 'ongoing-booking',
  completed: 'completed-booking',
  not_served: 'not-served',
} as const;

/**
 * Fills in for callbacks that are left out, as `BookingButtons` requires its two.
 */
const doNothing = () => {};

/** One booking with its times, its earnings and what the host has to do for it. */
export function BookingCardOld({
  data,
  route,
  cardWrapperStyle,
  onCardPress = doNothing,
  onCtaPress = doNothing,
  onChatPress = doNothing,
}: Props) {
  const { booking_type, booking_tag, jit_booking, message, non_kle_otp, car } = data;
  // The server's label wins, even an empty one, because `??` passes over only null and undefined.
  // With neither a label nor a type the text stays empty but still fills the header, which keeps
  // the chevron at the end.
  const typeLabel =
    data.booking_type_label ??
    (booking_type && translate('booking-card', typeLabels[booking_type]));
  // An upcoming booking without a tag counts as delivered too, as only `pickup` rules it out. The
  // row still needs `locations` to appear.
  const isDelivered = booking_tag !== 'pickup' && booking_type === 'upcoming';
  // Shared by the card and its chevron, so a screen reader finds a labelled button that does the
  // same as pressing the card.
  const open = () => onCardPress(data);
  return (
    <Card onPress={open} hasButtons style={[styles.card, cardWrapperStyle]}>
      {jit_booking?.image_url ? <JitTag address={jit_booking.image_url} height={32} /> : null}
      <View style={styles.header}>
        <Text style={[typography.button2Secondary, styles.type]}>{typeLabel}</Text>
        {booking_tag && <DeliveryTag tag={booking_tag} />}
        <IconButton
          icon="chevron-right"
          label={translate('own', 'open-booking', { id: data.confirmation_key })}
          onPress={open}
          style={styles.chevron}
        />
      </View>
      <Title {...data} />
      {isDelivered && data.delivery_object?.locations && (
        <DropOffRow booking={data} place={data.delivery_object.locations} route={route} />
      )}
      <OtpTile data={non_kle_otp && { label: non_kle_otp.label ?? '', otp: non_kle_otp.otp }} />
      {message?.trim() ? (
        <Text style={[typography.body2TintedWarning, styles.notice]}>{message}</Text>
      ) : null}
      <View style={styles.trip}>
        <StartEndTimeline starts={data.starts} ends={data.ends} style={styles.times} />
        <View style={styles.car}>
          <CarPicture address={car?.car_image} style={styles.picture} resizeMode="contain" />
          <Text style={[typography.captionDefault, styles.license]}>{car?.license}</Text>
        </View>
      </View>
      <InfoLines {...data} />
      <DisputeNotes {...data} />
      <BookingEarnings {...data} />
      <JitTrends {...data} />
      <BookingButtons data={data} onCtaPress={onCtaPress} onChatPress={onChatPress} />
    </Card>
  );
}

/** The server leaves the zone out where it means UTC. */
const inUtc = (moment: string) => (/(Z|[+-]\d\d:?\d\d)$/i.test(moment) ? moment : `${moment}Z`);

/** How long the checklist can still be filled, or what the delivery asks for. */
function Title({ fill_checklist_within, card_label, delivery_object }: BookingRecord) {
  // The checklist's deadline comes first: while it is set, the delivery's title isn't shown.
  if (fill_checklist_within) {
    return (
      <View style={styles.title}>
        <Text style={[typography.title1Default, styles.shrinks]}>{card_label}</Text>
        <CountDownTimer endTime={fill_checklist_within} />
      </View>
    );
  }
  const { text, timestamp } = delivery_object?.title ?? {};
  if (!text) return null;
  // `format` writes the time in the device's zone. A timestamp that ends in `T10:30:00` gets a `Z`
  // and reads 01:30 PM on a device three hours ahead of UTC. Without the `Z`, `parseISO` would
  // take it for local time and show 10:30 AM.
  const time = timestamp ? format(parseISO(inUtc(timestamp)), 'hh:mm aa') : '';
  return <Text style={typography.title1Default}>{`${text} ${time}`}</Text>;
}

/**
 * The chevron's target is 44 high, which would stretch the header. Its margins of -12 above and
 * below bring the room it takes down to 20, while the target keeps its full size.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: -12 },
  type: { flex: 1 },
  chevron: { marginEnd: -12, marginStart: -8 },
  title: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  shrinks: { flexShrink: 1 },
  notice: {
    padding: 12,
    borderRadius: 8,
    backgroundColor: theme['color-background-section-warning'],
  },
  trip: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  times: { flex: 1 },
  car: { alignItems: 'center', gap: 4 },
  picture: { width: 84, height: 50 },
  license: { textTransform: 'uppercase' },
});
