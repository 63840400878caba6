/*
 * Shows the status tag in each of its three types, one row per type, and then in narrow and
 * right-aligned places inside a bordered box.
 */
import { View } from 'react-native';

import type { Samples } from '@/components/samples';
import { theme } from '@/theme/theme';

import { StatusTag } from './status-tag';

/**
 * Returns a function, so the tags are built when the sample is rendered. The key goes through
 * String because a code may be undefined.
 */
const row = (type: 'booking' | 'listing' | 'payment', codes: (number | undefined)[]) => () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
    {codes.map((status) => (
      <StatusTag key={String(status)} type={type} status={status} style={{ minWidth: 120 }} />
    ))}
  </View>
);

/**
 * Booking's undefined shows the fallback look.
 */
export const statusTagSamples: Samples = {
  Booking: row('booking', [1, 2, 3, 4, undefined]),
  Listing: row('listing', [0, 1, 2, 3]),
  Payment: row('payment', [1, 2, 3, 4, 5, 6]),
  'On the edges of a card': () => (
    <View
      style={{ borderWidth: 1, borderColor: theme['color-border'], paddingVertical: 16, gap: 16 }}
    >
      <StatusTag status={2} style={{ marginStart: -4, width: 120 }} />
      <StatusTag
        status={5}
        type="payment"
        align="right"
        style={{ alignSelf: 'flex-end', width: 140 }}
      />
      <StatusTag status={5} type="payment" style={{ width: 90 }} />
    </View>
  ),
};
