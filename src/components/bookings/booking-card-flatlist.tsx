/*
 * Shows a list of bookings as a row of cards under an optional heading, in the old or the new card
 * design. The callbacks and the route pass through to each card untouched.
 */
import { View } from 'react-native';

import { CardRow, useCardWidth } from '@/components/card/card-row';
import { SectionHeading } from '@/components/section-heading/section-heading';
import type { BookingRecord } from '@/core/bookings/types';

import type { BookingCardCallbacks } from './booking-buttons';
import { BookingCard } from './booking-card';
import { BookingCardOld } from './booking-card-old';
import type { CardRoute } from './open-drop-off';

interface Props extends BookingCardCallbacks {
  items?: BookingRecord[];
  sectionTitle?: string;
  /** The kind of bookings: the upcoming ones are sorted by their start. */
  currentSection?: string;
  isOld?: boolean;
  route: CardRoute;
}

/**
 * Compares as text, which follows time only when the starts share one format and zone. A booking
 * without a start comes first.
 */
const byStart = (one: BookingRecord, other: BookingRecord) =>
  (one.starts ?? '').localeCompare(other.starts ?? '');

/** Bookings side by side. */
export function BookingCardFlatlist({
  items = [],
  sectionTitle,
  currentSection,
  isOld = false,
  ...card
}: Props) {
  // Has to stay above the early return, because hooks must run in the same order on every render.
  const width = useCardWidth(items.length, 60);
  if (!items.length) return null;
  // `sort` works in place, so a copy keeps the caller's array as it was.
  const bookings = currentSection === 'upcoming' ? [...items].sort(byStart) : items;
  const Booking = isOld ? BookingCardOld : BookingCard;
  return (
    <View>
      {sectionTitle ? <SectionHeading heading={sectionTitle} /> : null}
      <CardRow
        items={bookings}
        keyOf={({ confirmation_key, booking_id }, index) =>
          String(confirmation_key ?? booking_id ?? index)
        }
      >
        {(booking) => <Booking {...card} data={booking} cardWrapperStyle={{ width }} />}
      </CardRow>
    </View>
  );
}
