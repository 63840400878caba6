/*
 * Draws a small coloured label that names the way a car is handed over.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { BookingRecord } from '@/core/bookings/types';
import { palette } from '@/theme/palettes';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

/**
 * Without null, so the caller checks for a tag first.
 */
type DeliveryKind = NonNullable<BookingRecord['booking_tag']>;

/** The colour tells how the guest gets the car. */
const colours: Record<DeliveryKind, string> = {
  airport: theme['color-text-info'],
  doorstep: palette.warning05,
  pickup: palette.error04,
};

/**
 * The tag is the key of both the colour and the translated text, so a new kind needs an entry in
 * each.
 */
export const DeliveryTag = ({ tag }: { tag: DeliveryKind }) => (
  <View style={[styles.tag, { backgroundColor: colours[tag] }]}>
    <Text style={[typography.captionInverse, styles.text]}>{translate('booking-card', tag)}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { flexShrink: 1, paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4 },
  text: { fontWeight: '500', letterSpacing: 0.1 },
});
