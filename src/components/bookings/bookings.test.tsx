/*
 * Checks the wording of booking times, the drop-off rule of the two cards, and the dashboard's
 * bookings from the fetch to the screens they open. The dashboard tests go through showHome, which
 * fills a real store from faked answers before drawing, and then read the recorded navigation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fetchHomepageBookingsIfNeeded } from '@/core/bookings/bookings-actions';
import { bookingRecord } from '@/core/bookings/types';
import { createStore } from '@/core/store/store';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeHttp } from '@/platform/http/fake';
import { recordNavigation } from '@/test/navigation';
import { playSandbox } from '@/test/sandbox';

import { BookingCard } from './booking-card';
import { BookingCardOld } from './booking-card-old';
import { endOf, titleOf } from './booking-moments';
import { HomepageBookingCards } from './homepage-booking-cards';

/**
 * Local time, with months counted from 0, so this is 5 January. The times in the table carry no
 * zone and are read as local too, so the results don't depend on where the tests run.
 */
const now = new Date(2027, 0, 5, 10, 0);
const route = { name: 'HomeScreen' };

describe('at ten in the morning', () => {
  beforeEach(() => void jest.useFakeTimers({ now }));
  // Puts the real clock back, since the tests after this block wait for real promises.
  afterEach(() => void jest.useRealTimers());

  // The rows sit on the edges of the countdown. 22:59 is 12 hours 59 minutes away, which
  // differenceInHours cuts to 12, so it still counts down; 23:00 is a full 13 and doesn't. An
  // ongoing booking never counts down, and a start earlier today is written as a date, because
  // "Today" is kept for what is still ahead.
  test.each([
    ['upcoming', '2027-01-05 10:30', 'Booking starts in', true],
    ['upcoming', '2027-01-05 22:59', 'Booking starts in', true],
    ['upcoming', '2027-01-05 23:00', 'Today at 11:00\u00A0PM', false],
    ['ongoing', '2027-01-05 12:00', 'Today at 12:00\u00A0PM', false],
    ['upcoming', '2027-01-06 08:00', 'Tomorrow at 8:00\u00A0AM', false],
    ['upcoming', '2027-01-05 09:00', '5th Jan at 9:00\u00A0AM', false],
    ['upcoming', undefined, '', false],
  ] as const)('an %s booking from %s is titled “%s”', (booking_type, starts, text, countsDown) => {
    expect(titleOf({ booking_type, starts })).toEqual({ text, countsDown });
  });

  test('a trip ends, and then has ended', () => {
    expect(endOf({ ends: '2027-01-06 17:30' })).toBe('Trip ends on 6th, Jan, 5:30\u00A0PM');
    expect(endOf({ ends: '2027-01-05 09:30' })).toBe('Trip ended on 5th, Jan, 9:30\u00A0AM');
  });
});

test('only the older card keeps the drop-off point to deliveries', () => {
  // A self pickup that carries an address all the same, the one case in which the two cards
  // differ.
  const pickup = bookingRecord({
    booking_type: 'upcoming',
    booking_tag: 'pickup',
    delivery_object: { locations: { lat: 1, lng: 2, address: '12 Main Road' } },
  })!;
  const store = createStore();
  const show = (Card: typeof BookingCard | typeof BookingCardOld) =>
    render(
      <Provider store={store}>
        <Card data={pickup} route={route} />
      </Provider>,
    );
  show(BookingCard);
  screen.getByText('12 Main Road');
  // From this second render on, screen looks at the older card only, so the address of the first
  // can't be found by mistake.
  show(BookingCardOld);
  expect(screen.queryByText('12 Main Road')).toBeNull();
});

/**
 * Order matters: the cells must replace the home answer before the fetch is dispatched, and the
 * fetch is awaited so that the first drawing finds its bookings. The returned draw keeps the same
 * store, which lets a test rerender with other props and carry on.
 */
async function showHome(props: object = {}, cells?: object) {
  playSandbox('two cars');
  if (cells) fakeHttp.answer('page=home', { status: true, bookings_cells: cells });
  const visits = recordNavigation();
  const store = createStore();
  await store.dispatch(fetchHomepageBookingsIfNeeded());
  const draw = (more: object = {}) => (
    <Provider store={store}>
      <HomepageBookingCards route={route} {...props} {...more} />
    </Provider>
  );
  render(draw());
  return { visits, draw, store };
}

test('chips choose the kind of bookings, and a card opens its booking', async () => {
  const { visits, store } = await showHome({ newLandingPageEnabled: true });
  const chips = screen.getAllByRole('tab').map((chip) => chip.props.accessibilityState?.selected);
  expect(chips).toHaveLength(3);
  fireEvent.press(screen.getByText('Ongoing (1)'));
  fireEvent.press(screen.getByLabelText(/Open booking/));
  expect(visits.at(-1)).toMatchObject({
    name: 'NewBookingDetailsScreen',
    params: { bookingId: 90001, carId: 101, bookingItem: { card_label: 'Ongoing Booking' } },
  });
  // Lets pending work finish before the sent analytics are read.
  await act(async () => {});
  expect(JSON.stringify(fakeAnalytics.sent)).toContain('homescreen_booking_card');

  // Takes away the kind that was chosen, ongoing, and leaves only completed bookings. The tabs
  // must then fall back to the first kind left, with its three cards.
  const { sections, bookings = [] } = store.getState().NewBooking.homeItems!;
  const items = {
    sections,
    bookings: bookings.filter((each) => each.booking_type === 'completed'),
  };
  act(() => void store.dispatch({ type: 'HOME_BOOKING_RECEIVE', items, sender: 'booking-cards' }));
  expect(screen.getAllByLabelText(/Open booking/)).toHaveLength(3);
});

test('in the older layout, what waits for the host stands in a row of its own', async () => {
  // Both bookings are upcoming, but A has action_card and so belongs to "To do" alone. "Over" gets
  // no heading, because no booking is completed.
  const booking = { booking_type: 'upcoming', booking_tag: 'doorstep', confirmation_key: 'A' };
  const { visits } = await showHome(undefined, {
    sections: { action_items: 'To do', upcoming: 'Next', completed: 'Over' },
    bookings: [
      { ...booking, action_card: true, checklist_btn_label: 'Fill', checklist_type: 16 },
      { ...booking, confirmation_key: 'B' },
    ],
  });
  const titles = screen.getAllByRole('heading').map(({ props }) => props.children);
  expect(titles).toEqual(['To do', 'Next']);
  fireEvent.press(screen.getByText('Fill'));
  expect(visits).toEqual([
    {
      name: 'ChecklistScreen',
      params: {
        checklistParams: expect.objectContaining({ booking_id: 'A', isDelivery: true }),
      },
    },
  ]);
});

// The last rerender allows the survey a second time; a single visit proves that the flag in the
// store holds it back.
test('the survey waits for its turn, and opens once', async () => {
  const survey = { booking_id: 7, app_page: 24, touch_point: 'booking_end' };
  const { visits, draw } = await showHome({ maySurvey: false }, { feedback_survey_object: survey });
  expect(visits).toEqual([]);
  screen.rerender(draw({ maySurvey: true }));
  screen.rerender(draw({ maySurvey: false }));
  screen.rerender(draw({ maySurvey: true }));
  expect(visits).toEqual([
    { name: 'Feedback', params: { touchPoint: 'booking_end', bookingId: 7 } },
  ]);
});
