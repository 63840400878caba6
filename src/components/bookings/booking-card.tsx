/*
 * Draws one booking as a pressable card, top to bottom: car and badge, title with an optional
 * countdown, end of the trip, notes, one-time code and drop-off address. The card keeps no state;
 * everything comes from the record, and a part whose data is missing is left out. The wording of
 * the times comes from titleOf and endOf, while the notes components take the whole record by
 * spread and pick their own fields. Pressing the card or its chevron hands the record to
 * onCardPress; the maps row goes to openDropOff instead.
 */
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { pictures } from '@/assets/pictures';
import { IconButton } from '@/components/base/icon-button';
import { Card } from '@/components/card/card';
import { Icon } from '@/components/icon/icon';
import { CountDownTimer } from '@/components/time/count-down-timer';
import { OtpTile } from '@/components/time/otp-tile';
import type { BookingRecord } from '@/core/bookings/types';
import { palette } from '@/theme/palettes';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { endOf, titleOf } from './booking-moments';
import { DisputeNotes, InfoLines, JitTag, JitTrends } from './booking-notes';
import { type CardRoute, openDropOff } from './open-drop-off';

interface Props {
  data: BookingRecord;
  /**
   * Used only for the maps row, which passes it to openDropOff together with the record.
   */
  route: CardRoute;
  onCardPress?: (booking: BookingRecord) => void;
  /**
   * Applied after the card's own style, so a gap or padding given here wins.
   */
  cardWrapperStyle?: StyleProp<ViewStyle>;
}

/** One booking: whose and when it is, and what the host should know of it now. */
export function BookingCard({ data, route, onCardPress = () => {}, cardWrapperStyle }: Props) {
  // The header has room for one badge: a jit_booking image comes first, and tag is drawn only when
  // there is no such image.
  const { car, jit_booking, tag, starts, message_highlight: highlight, non_kle_otp } = data;
  // The text and the countdown belong together: for a start 30 minutes ahead the text is only
  // "Booking starts in", and the timer beside it completes the sentence.
  const title = titleOf(data);
  // An empty string when the booking has no end, which drops the clock line.
  const end = endOf(data);
  // Holds the locations object, or a falsy value that hides the maps row. Only the booking type
  // decides, not booking_tag, so an upcoming self pickup with an address shows the row too;
  // bookings.test.tsx pins this difference from the older card.
  const dropOff = data.booking_type === 'upcoming' && data.delivery_object?.locations;
  const open = () => onCardPress(data);
  return (
    <Card onPress={open} hasButtons style={[styles.card, cardWrapperStyle]}>
      <View style={styles.header}>
        <Text style={[typography.captionSecondary, styles.fills]}>{car?.name}</Text>
        {jit_booking?.image_url ? (
          <JitTag address={jit_booking.image_url} height={28} />
        ) : (
          tag && <Tag {...tag} />
        )}
      </View>
      <View style={styles.title}>
        <View style={styles.fills}>
          <DeliveryLabel {...data} />
          <View style={styles.moment}>
            <Text style={typography.subheadDefault}>{title.text}</Text>
            {title.countsDown && starts ? (
              <CountDownTimer endTime={starts} style={styles.countdown} />
            ) : null}
          </View>
        </View>
        <IconButton
          icon="chevron-right"
          label={translate('own', 'open-booking', { id: data.confirmation_key })}
          onPress={open}
          style={styles.chevron}
        />
      </View>
      {end ? (
        <View style={styles.line}>
          <Icon name="clock-outline" size={20} />
          <Text style={[typography.body2Default, styles.fills]}>{end}</Text>
        </View>
      ) : null}
      <JitTrends {...data} />
      {highlight?.text ? (
        <View style={styles.line}>
          {highlight.icon ? (
            <Image source={{ uri: highlight.icon }} style={styles.icon} resizeMode="contain" />
          ) : null}
          <Text
            style={[
              typography.title2Default,
              styles.highlight,
              highlight.text_color ? { color: highlight.text_color } : null,
            ]}
          >
            {highlight.text}
          </Text>
        </View>
      ) : null}
      <DisputeNotes {...data} />
      <InfoLines {...data} />
      <OtpTile data={non_kle_otp && { label: non_kle_otp.label ?? '', otp: non_kle_otp.otp }} />
      {dropOff && (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.6}
          onPress={() => openDropOff(data, route)}
          style={[styles.dropOff, !non_kle_otp && styles.ruled]}
        >
          <View style={styles.fills}>
            <Text style={typography.captionSecondary}>Dropoff & Pickup Point:</Text>
            <Text style={typography.body2Default} numberOfLines={2}>
              {dropOff.address}
            </Text>
          </View>
          <View style={styles.maps}>
            <Image source={pictures.directions} style={styles.directions} />
            <Text style={[typography.captionTintedInfo, styles.mapsText]}>Open maps</Text>
          </View>
        </TouchableOpacity>
      )}
    </Card>
  );
}

/**
 * Only the first word of the guest's name is shown: "Asha Rao" gives "Self Pickup by Asha".
 * Without a name the template ends in a space, which trim removes.
 */
function DeliveryLabel({ booking_tag, user_name }: BookingRecord) {
  // Needs an entry for every kind of booking_tag, because the lookup below calls trim on the
  // result straight away.
  const labels = {
    pickup: `Self Pickup ${user_name ? `by ${user_name.split(' ')[0]}` : ''}`,
    doorstep: '\u{1F3E0}  Home Delivery',
    airport: '\u2708\uFE0F  Airport Delivery',
  };
  if (!booking_tag) return null;
  return <Text style={typography.body2Secondary}>{labels[booking_tag].trim()}</Text>;
}

/** The colour of a state, and a breath of it behind. */
function Tag({ text, bg_color: color = palette.info06 }: { text?: string; bg_color?: string }) {
  // 1A is appended as the alpha pair of a hex colour, 26 of 255 or about 10 percent, so bg_color
  // has to be written as # and six digits. The text takes the same colour at full strength.
  return (
    <View style={[styles.tag, { backgroundColor: `${color}1A` }]}>
      <Text style={[typography.captionDefault, styles.tagText, { color }]}>{text}</Text>
    </View>
  );
}

/**
 * The header's minHeight of 28 equals the height passed to JitTag, so a card without a badge keeps
 * the same header room. The ruled style is added only when there is no non_kle_otp, so that the
 * address row then brings its own dividing line.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  fills: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center' },
  moment: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  countdown: { fontSize: 18 },
  chevron: { marginEnd: -12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  highlight: { flex: 1, letterSpacing: 0.2 },
  dropOff: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
  },
  ruled: { paddingTop: 12, borderTopWidth: 1, borderColor: theme['color-border'] },
  maps: { alignItems: 'center', gap: 4 },
  directions: { width: 32, height: 32 },
  mapsText: { textDecorationLine: 'underline' },
  tag: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 14 },
  tagText: { fontWeight: 'bold', textTransform: 'uppercase' },
});
