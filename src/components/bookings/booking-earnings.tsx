/*
 * Lists the earnings of a booking as label and amount, with the crediting row beneath them in the
 * same box. Amounts are formatted for the host's country from the store.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { BookingRecord } from '@/core/bookings/types';
import { getAmountStringBasedOnLocale } from '@/core/countries/amounts';
import { selectHostCountry } from '@/core/countries/host-country';
import { useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { CreditingRow } from './crediting';

/** What a booking brings, or why an old one doesn't say. */
export function BookingEarnings(booking: BookingRecord) {
  const country = useAppSelector(selectHostCountry);
  const { earnings, old_booking, old_booking_message } = booking;
  // Only a missing list counts as no earnings; an empty one still draws the box with the crediting
  // row. The message needs both old_booking and its text, otherwise nothing is drawn.
  if (!earnings) {
    return old_booking && old_booking_message ? (
      <Text style={[typography.captionDefault, styles.box]}>{old_booking_message}</Text>
    ) : null;
  }
  return (
    <View style={styles.box}>
      {earnings.map(({ label, amount, highlight }, index) => {
        // Shared by label and amount, so a highlight colours the whole line.
        const style = [typography.captionDefault, highlight ? { color: highlight } : null];
        return (
          <View key={index} style={styles.row}>
            <Text style={[style, styles.label]}>{label}</Text>
            <Text style={style}>{getAmountStringBasedOnLocale(amount, country)}</Text>
          </View>
        );
      })}
      <CreditingRow {...booking} />
    </View>
  );
}

/**
 * The overflow rule clips the progress bar of CreditingRow, which reaches to the box's edges,
 * along the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    gap: 8,
    padding: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: theme['color-background-section'],
  },
  row: { flexDirection: 'row', gap: 8 },
  label: { flex: 1 },
});
