/*
 * Runs the booking thunks on a real store against a sandbox backend and checks what ends up in the
 * NewBooking and Home slices. Each test starts from its own store, dispatches requests and reads
 * the slices again afterwards. Several tests hold one answer back until a later request is done,
 * because the order of the answers must not decide what the host sees.
 */
import { fetchBookingIfNeeded } from '@/core/home/home-parts';
import { createStore } from '@/core/store/store';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeHttp } from '@/platform/http/fake';
import { hold, playSandbox } from '@/test/sandbox';

import {
  fetchBookingsActionItemsIfNeeded,
  fetchHomepageBookingsIfNeeded,
  fetchIfNeeded,
  getNewBookingDetails,
  processFiltersAndGetPayload,
} from './bookings-actions';

/**
 * The slices are handed out as functions so that each read gets the current state; a slice taken
 * once would still show the state before a dispatch.
 */
function setUp() {
  playSandbox('two cars');
  const { dispatch, getState } = createStore();
  return { dispatch, slice: () => getState().NewBooking, home: () => getState().Home };
}

// A filter of "all", an empty duration and a null start leave no trace in the query. A compact day
// becomes its midnight, and a Date keeps its local time: month index 2 is March, hence 2026-03-05
// 17:30.
test.each([
  [{ booking_state: 'all', car_id: 'all', time_duration: {} }, {}],
  [
    { booking_state: 'upcoming', car_id: 7 },
    { booking_state: 'upcoming', car_id: 7 },
  ],
  [
    { time_duration: { start_time: '20260301', end_time: '20260315' } },
    { start_time: '2026-03-01 00:00', end_time: '2026-03-15 00:00' },
  ],
  [
    { time_duration: { start_time: null, end_time: new Date(2026, 2, 5, 17, 30) } },
    { end_time: '2026-03-05 17:30' },
  ],
])('the filters %j ask for %j', (filters, query) => {
  expect(processFiltersAndGetPayload(filters)).toEqual({ ...query, page: 'bookings' });
});

/**
 * Its single booking makes a wrongly accepted answer visible: added to a first page of 15 it would
 * give 16 items.
 */
const late = { status: true, bookings_cells: { bookings: [{ confirmation_key: 'LATE' }] } };

describe('the list', () => {
  const types = (items: { booking_type?: string }[]) => [
    ...new Set(items.map(({ booking_type }) => booking_type)),
  ];

  // The car has 34 bookings, so the pages bring 15, 15, 4 and 0. The short third page doesn't end
  // the list; only the empty fourth one leaves a nextPage that stops the loop.
  test('grows by pages of 15 and ends with an empty one', async () => {
    const { dispatch, slice } = setUp();
    const filters = { car_id: 102 };
    const lengths = [];
    for (let page = 1; page > 0; page = slice().nextPage) {
      await dispatch(fetchIfNeeded(filters, page));
      lengths.push(slice().items.length);
    }
    expect(lengths).toEqual([15, 30, 34, 34]);
    // Page 0 stands for the end of the list: nothing is sent, so the count below stays at four.
    expect(dispatch(fetchIfNeeded(filters, 0))).toBeUndefined();
    expect(fakeHttp.sent('per_page=15')).toHaveLength(4);
  });

  test('follows the filter that was chosen last', async () => {
    const { dispatch, slice } = setUp();
    const all = dispatch(fetchIfNeeded({}, 1));
    // The same filters and page share the request under way, down to the same promise.
    expect(dispatch(fetchIfNeeded({}, 1))).toBe(all);
    await dispatch(fetchIfNeeded({ booking_state: 'cancelled' }, 1));
    await all;
    expect(types(slice().items)).toEqual(['cancelled']);
  });

  test('drops a later page of earlier filters, and of before a refresh', async () => {
    const { dispatch, slice } = setUp();
    await dispatch(fetchIfNeeded({}, 1));
    const page2 = dispatch(fetchIfNeeded({}, 2));
    const cancelled = dispatch(fetchIfNeeded({ booking_state: 'cancelled' }, 1));
    await Promise.all([page2, cancelled]);
    expect(types(slice().items)).toEqual(['cancelled']);

    await dispatch(fetchIfNeeded({}, 1));
    await dispatch(fetchIfNeeded({}, 2));
    // The refresh below has the same filters as this page, so comparing filters alone couldn't
    // tell that the held answer is out of date.
    const release = hold('page_num=3', late);
    const page3 = dispatch(fetchIfNeeded({}, 3));
    await dispatch(fetchIfNeeded({}, 1));
    release();
    await page3;
    // The dropped answer must neither move nextPage on nor leave the list marked as fetching.
    expect(slice()).toMatchObject({ nextPage: 2, isFetchingPage: false, items: { length: 15 } });
  });
});

// The name says which answer is held back. For "cards" the request with page=home waits while the
// rows arrive, and for "rows" it is the reverse; the one still waiting must keep its fetching flag
// and its empty list.
test.each(['cards', 'rows'])('the dashboard’s %s don’t touch the others', async (last) => {
  const { dispatch, slice, home } = setUp();
  const release = hold(last === 'cards' ? 'page=home' : '/homepage/bookings', { status: true });
  const requests = [dispatch(fetchHomepageBookingsIfNeeded()), dispatch(fetchBookingIfNeeded())];
  await requests[last === 'cards' ? 1 : 0];
  expect([slice().isHomeFetching, home().bookingFetching]).toEqual([
    last === 'cards',
    last === 'rows',
  ]);
  expect([slice().homeItems?.bookings?.length, home().bookingItems.length]).toEqual(
    last === 'cards' ? [undefined, 2] : [7, 0],
  );
  release();
  await Promise.all(requests);
});

test('an action that names no sender is for both lists of the dashboard', () => {
  const { dispatch, slice, home } = setUp();
  dispatch({ type: 'HOME_BOOKING_RECEIVE', items: [{ confirmation_key: 'A' }] });
  // Both slices hold the very same object, not equal copies.
  expect(slice().homeItems).toBe(home().bookingItems);
});

test('what waits for the host has a title of its own', async () => {
  const { dispatch, slice } = setUp();
  await dispatch(fetchBookingsActionItemsIfNeeded());
  expect(slice()).toMatchObject({ actionItems: { length: 1 }, actionItemLabel: 'ACTION ITEMS' });
});

test('of two bookings the one asked for last is kept, and never shown as the other', async () => {
  const { dispatch, slice } = setUp();
  // The first booking's answer arrives after the second's and must not replace it.
  const release = hold('booking_id=90001', { data: { confirmation_key: 'late' } });
  const first = dispatch(getNewBookingDetails(101, 90001));
  await dispatch(getNewBookingDetails(101, 90002));
  release();
  await first;
  expect(slice().bookingDetails?.booking_id).toBe(90002);
  // An answer without data rejects even with a true status, and the details are emptied so that
  // booking 90002 isn't shown as 90003.
  fakeHttp.answer('booking_id=90003', { status: true });
  await expect(dispatch(getNewBookingDetails(101, 90003))).rejects.toEqual({ status: true });
  expect(slice().bookingDetails).toEqual({});
});

test('the code that opens a car to a guest never reaches analytics', async () => {
  const { dispatch, slice } = setUp();
  await dispatch(fetchHomepageBookingsIfNeeded());
  await dispatch(getNewBookingDetails(101, 90002));
  // Lets work that is already queued finish, so that late events are counted too.
  await new Promise((resolve) => setTimeout(resolve));
  // The code has to be in the store and events have to be sent; otherwise its absence from
  // analytics would prove nothing.
  expect(slice().bookingDetails?.non_kle_otp?.otp).toBe('4821');
  expect(fakeAnalytics.sent).toHaveLength(2);
  expect(JSON.stringify(fakeAnalytics.sent)).not.toContain('4821');
});
