/*
 * Shows the booking cards, lists and loaders in their notable states, filled with sandbox
 * bookings. One set covers the newer layout and one the older, and both draw on the same few
 * records and the same card props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { longText, type Samples } from '@/components/samples';
import { fromSandbox, sandboxHosts } from '@/components/sandbox-samples';
import { bookingsCells } from '@/core/bookings/types';

import { bookingsOf } from '../../../sandbox/worlds/bookings';

import { BookingCard } from './booking-card';
import { BookingCardFlatlist } from './booking-card-flatlist';
import { BookingCardOld } from './booking-card-old';
import { BookingCardsLoader, OldBookingCardsLoader } from './booking-cards-loaders';

const { bookings } = fromSandbox(bookingsCells, { bookings: bookingsOf(sandboxHosts['two cars']) });
/**
 * Taken by position, so these names depend on the order in which bookingsOf returns its bookings;
 * the two below are looked up by type instead.
 */
const [live, today, airport, nextWeek] = bookings;
const ended = bookings.find(({ booking_type }) => booking_type === 'completed')!;
const missed = bookings.find(({ booking_type }) => booking_type === 'not_served')!;
/**
 * The spread comes first, so that the long texts replace those of today's booking.
 */
const long = {
  ...today,
  message: longText,
  card_label: longText,
  tag: { text: 'Keyless handover' },
};

const doNothing = () => {};
const card = {
  route: { name: 'Gallery' },
  onCardPress: doNothing,
  onCtaPress: doNothing,
  onChatPress: doNothing,
};
/**
 * Returns a component, as Samples entries are functions; the negative margin widens the content by
 * 16 on both sides.
 */
const onPage = (content: ReactNode) => () => (
  <View style={{ marginHorizontal: -16 }}>{content}</View>
);

export const bookingCardSamples: Samples = {
  Live: () => <BookingCard {...card} data={live} />,
  'Today, brought to the guest': () => <BookingCard {...card} data={today} />,
  'At short notice': () => <BookingCard {...card} data={airport} />,
  'Long texts': () => <BookingCard {...card} data={long} />,
  'BookingCardFlatlist, several and one': onPage(
    <>
      <BookingCardFlatlist {...card} items={[live, nextWeek]} sectionTitle="Upcoming" />
      <BookingCardFlatlist {...card} items={[nextWeek]} />
    </>,
  ),
  BookingCardsLoader: onPage(<BookingCardsLoader />),
};

export const bookingCardOldSamples: Samples = {
  'With a checklist': () => <BookingCardOld {...card} data={long} />,
  'Over, its earnings on their way': () => <BookingCardOld {...card} data={ended} />,
  'Not served': () => <BookingCardOld {...card} data={missed} />,
  'BookingCardFlatlist, older cards': onPage(
    <BookingCardFlatlist {...card} isOld items={[live, airport]} sectionTitle="Upcoming" />,
  ),
  OldBookingCardsLoader: onPage(<OldBookingCardsLoader />),
};
