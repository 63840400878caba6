/*
 * Follows a list of three small sections through a first load and a refresh, driven by plain store
 * actions. The texts on the screen, in their order, are the only thing compared, so both the
 * waiting and the order are covered.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store/store';

import { SectionList, type PageSection } from './section-list';

/** Listings have no placeholder here, bookings have one, and alerts are always there. */
const sections: PageSection[] = [
  {
    // Anything but false counts as loading, so a list that was never asked for holds its place
    // too.
    isLoading: ({ Home }) => Home.listingFetching !== false,
    hasContent: ({ Home }) => Home.listingItems.length > 0,
    Content: () => <Text>Listings</Text>,
  },
  {
    isLoading: ({ Home }) => Home.bookingFetching !== false,
    hasContent: ({ Home }) => Home.bookingItems.length > 0,
    Content: () => <Text>Bookings</Text>,
    Placeholder: () => <Text>Bookings load</Text>,
  },
  { isLoading: () => false, hasContent: () => true, Content: () => <Text>Alerts</Text> },
];

// The list swaps old content for a placeholder by a timer, which the test moves by hand.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a section waits for those above it at first, and later only makes room for itself', () => {
  const store = createStore();
  const send = (type: string, items?: object[]) =>
    act(() => void store.dispatch({ type: `HOME_${type}`, items }));
  const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
  render(
    <Provider store={store}>
      <SectionList sections={sections} />
    </Provider>,
  );
  expect(shown()).toEqual(['Bookings load']);
  send('BOOKING_RECEIVE', [{}]);
  // Bookings are there, but listings above them are still open and have no placeholder to hold
  // their place.
  expect(shown()).toEqual(['Bookings load']);
  send('LISTING_ERROR');
  expect(shown()).toEqual(['Bookings', 'Alerts']);

  send('LISTING_REQUEST');
  send('BOOKING_REQUEST');
  expect(shown()).toEqual(['Bookings', 'Alerts']);
  // Past the 300 milliseconds for which old content may stay.
  act(() => void jest.advanceTimersByTime(400));
  expect(shown()).toEqual(['Bookings load', 'Alerts']);
  send('LISTING_RECEIVE', [{}]);
  // The failure leaves the earlier items in the store, so the bookings come back instead of
  // vanishing.
  send('BOOKING_ERROR');
  expect(shown()).toEqual(['Listings', 'Bookings', 'Alerts']);
});
