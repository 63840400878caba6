/*
 * Holds the small pieces that a booking card stacks under its title: the short-notice badge and
 * trends, the dispute notes and the info lines. Apart from JitTag they take the record's own
 * fields, so a card can spread the whole booking into them and leave it to them to draw nothing.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { StringToComponent } from '@/components/html/string-to-component';
import { Icon } from '@/components/icon/icon';
import type { BookingRecord } from '@/core/bookings/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/**
 * Both lists must be arrays, empty when there is nothing to say; only jit_booking may be missing.
 */
type Booking = Pick<BookingRecord, 'jit_booking' | 'dispute_education' | 'info'>;

/** The badge of a booking that came at short notice. */
export const JitTag = ({ address, height }: { address: string; height: number }) => (
  <Image source={{ uri: address }} style={{ width: 150, height }} resizeMode="contain" />
);

/** What taking a booking at short notice has done for the host. */
export const JitTrends = ({ jit_booking }: Booking) =>
  jit_booking?.values.map(({ text, percentage }, index) => (
    <View key={index} style={styles.line}>
      <Icon name="star-outline" size={18} />
      <Text style={[typography.body2Default, styles.shrinks]}>
        {text} <Text style={typography.title2TintedPrimary}>{percentage}</Text>
      </Text>
      <Image source={pictures.trendUp} style={styles.trend} resizeMode="contain" />
    </View>
  ));

/**
 * The length is checked first because the box has padding and a background of its own and would
 * show as an empty coloured strip.
 */
export const DisputeNotes = ({ dispute_education: notes }: Booking) =>
  notes.length > 0 && (
    <View style={styles.disputes}>
      {notes.map(({ icon, message }, index) => (
        <View key={index} style={styles.line}>
          <Image source={{ uri: icon }} style={styles.icon} resizeMode="contain" />
          <Text style={[typography.captionDefault, styles.fills]}>{message}</Text>
        </View>
      ))}
    </View>
  );

/**
 * Returns the lines without a box around them, so they take their spacing from the parent. The
 * messages go through StringToComponent rather than a plain Text, which is why a View carries the
 * flex here.
 */
export const InfoLines = ({ info }: Booking) =>
  info.map(({ icon, message }, index) => (
    <View key={index} style={styles.line}>
      <Image source={{ uri: icon }} style={styles.icon} resizeMode="contain" />
      <View style={styles.fills}>
        <StringToComponent>{message}</StringToComponent>
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
  fills: { flex: 1 },
  icon: { width: 20, height: 20 },
  trend: { width: 16, height: 16 },
  disputes: {
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: theme['color-background-section-error'],
  },
});
