/*
 * Draws one card about a car that is on its way back, from up to four parts: status, booking,
 * partner and arrival time. A part appears when its object is in the data, so a partial answer
 * gives a shorter card. Row writes a title and a value as one line, and Moment turns an ISO time
 * into a day and an hour. Nothing here keeps state.
 */
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { Image, StyleSheet, Text, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Card } from '@/components/card/card';
import { Icon, type IconName } from '@/components/icon/icon';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import type { CarArrival } from '@/core/home/alert-types';
import { isolated } from '@/core/utils/isolated';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/** Where a car is that somebody brings back. */
export function CarArrivalStatus({ data }: { data?: Partial<CarArrival> | null }) {
  // Null or missing data becomes an empty object, because destructuring null would throw. The card
  // is then drawn with nothing in it.
  const { dropoff_status, booking, delivery_partner, eta } = data ?? {};
  return (
    <Card style={styles.card}>
      {dropoff_status && (
        <Text style={typography.title1Default}>
          {`${dropoff_status.title ?? ''}: `}
          <Text style={typography.title1TintedInfo}>{dropoff_status.status}</Text>
        </Text>
      )}
      {booking && (
        <>
          <Row icon="calendar-blank-outline" title={booking.id_title} value={booking.id} />
          <View style={styles.period}>
            <Moment time={booking.starts} marker={pictures.markerStart} isStart />
            <TenantAssets.ArrowRight width={20} height={20} />
            <Moment time={booking.ends} marker={pictures.markerEnd} />
          </View>
        </>
      )}
      {delivery_partner && (
        <>
          <Row
            icon="account-outline"
            title={delivery_partner.name_title}
            value={delivery_partner.name}
          />
          <Row
            icon="phone-outline"
            title={delivery_partner.phone_title}
            value={delivery_partner.phone}
          />
        </>
      )}
      {eta && <Row icon="clock-outline" title={eta.title} value={eta.value} />}
    </Card>
  );
}

interface RowProps {
  icon: IconName;
  title?: string;
  value?: string | number;
}

/**
 * Only a null or undefined value becomes an empty text, so a number 0 is still written as 0. The
 * title 'Booking' with the value 7 reads 'Booking: 7'.
 */
const Row = ({ icon, title = '', value }: RowProps) => (
  <View style={styles.row}>
    <Icon name={icon} size={20} />
    <Text style={[typography.body2Secondary, styles.text]}>
      {`${title}: `}
      <Text selectable style={typography.body2Default}>
        {isolated(String(value ?? ''))}
      </Text>
    </Text>
  </View>
);

interface MomentProps {
  time?: string;
  /**
   * Borrowed from one picture, so the end marker has to be of the same type.
   */
  marker: typeof pictures.markerStart;
  isStart?: boolean;
}

function Moment({ time, marker, isStart = false }: MomentProps) {
  // The empty View still counts as a child of the row. With space-between, the arrow would
  // otherwise slide to the edge where the moment is missing.
  if (!time) return <View />;
  // A time without an offset is read as local time, and one with an offset is shown in the
  // device's zone. '2024-03-05T14:30:00' gives '5th Mar, Tue' and '02:30 PM'.
  const date = parseISO(time);
  return (
    <View style={styles.moment}>
      <Image source={marker} style={styles.marker} />
      <View style={styles.text}>
        <Text
          style={[typography[isStart ? 'body2TintedPrimary' : 'body2TintedError'], styles.date]}
        >
          {format(date, 'do MMM, EEE')}
        </Text>
        <Text style={typography.captionSecondary}>{format(date, 'hh:mm aa')}</Text>
      </View>
    </View>
  );
}

/**
 * flexShrink lets long texts wrap inside their row. The marker is 8 high, and its top margin of 6
 * brings it down beside the first line of text.
 */
const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: 16, padding: 16 },
  row: { flexDirection: 'row', gap: 12 },
  text: { flexShrink: 1 },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 8,
    borderRadius: 8,
    backgroundColor: theme['color-background-section'],
  },
  moment: { flexDirection: 'row', flexShrink: 1, gap: 6 },
  date: { letterSpacing: 0 },
  marker: { width: 8, height: 8, marginTop: 6 },
});
