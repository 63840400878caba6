/*
 * Answers the booking requests from the list that bookingsOf gives for a host: one page of the app
 * at a time, the details of one booking, or a masked number. forHost wraps the table, and the
 * handlers take their host from the call. An unknown page or booking ends in a thrown Refusal.
 */
import { forHost } from '../server/for-host';
import { Refusal, type Routes } from '../server/types';
import { bookingsOf } from '../worlds/bookings';
import type { Host } from '../worlds/types';

const titles = {
  upcoming: 'Upcoming',
  ongoing: 'Ongoing',
  completed: 'Completed',
};

/** The dashboard shows what is going on, and the latest of what is over. */
function homeBookings(host: Host) {
  const bookings = bookingsOf(host);
  // The filter keeps the order of bookingsOf, so the latest three are simply the first three
  // completed ones in that list.
  const recent = bookings.filter(({ booking_type }) => booking_type === 'completed').slice(0, 3);
  // Cancelled and unserved bookings are in neither list, so the dashboard leaves them out.
  const current = bookings.filter(
    ({ booking_type }) => !['completed', 'cancelled', 'not_served'].includes(booking_type),
  );
  return {
    sections: { ...(!host.home.landingPage && { action_items: 'Action items' }), ...titles },
    bookings: [...current, ...recent],
  };
}

function bookingsPage(host: Host, query: Record<string, string>) {
  // A filter that is not given lets bookings pass. Times are compared as text, which suits values
  // that begin with a four-digit year: they sort below the default end '9999'.
  const { booking_state, car_id, start_time = '', end_time = '9999', page_num, per_page } = query;
  const found = bookingsOf(host).filter(
    ({ booking_type, car, starts }) =>
      (!booking_state || booking_type === booking_state) &&
      (!car_id || String(car?.id) === car_id) &&
      starts >= start_time &&
      starts <= end_time,
  );
  // Pages count from 1: page 2 with 10 per page is slice(10, 20). If either number is missing,
  // both bounds are NaN and the list comes back empty.
  const size = Number(per_page);
  return { bookings: found.slice((Number(page_num) - 1) * size, Number(page_num) * size) };
}

export const bookingRoutes: Routes = forHost({
  'GET /v2/bookings/bookings': ({ host, query }) => {
    // The entries are functions, so just the page that is asked for gets worked out.
    const cells = {
      home: () => homeBookings(host),
      bookings: () => bookingsPage(host, query),
      action_items: () => ({
        sections: { action_items: 'ACTION ITEMS' },
        bookings: bookingsOf(host).filter(({ action_card }) => action_card),
      }),
    }[query.page];
    if (!cells) throw new Refusal(422, { status: false, message: `No page ${query.page}` });
    return { status: true, bookings_cells: cells() };
  },

  'GET /v2/bookings/booking_details': ({ host, query }) => {
    const booking = bookingsOf(host).find(
      ({ booking_id }) => String(booking_id) === query.booking_id,
    );
    if (!booking) throw new Refusal(404, { status: false, message: 'There is no such booking.' });
    const { earnings, ...data } = booking;
    // Rows of 500 and -50 would give 450. A booking without earnings leaves the total undefined,
    // not 0.
    const total = earnings?.reduce((sum: number, row: { amount: number }) => sum + row.amount, 0);
    return {
      status: true,
      data: {
        ...data,
        host_rating: { rating: 4.5, feedback_title: 'Clean car', feedback_text: 'Easy handover' },
        guest_details: { name: data.user_name, rating: 4.7, rating_count: 12, completed_trips: 15 },
        earnings: { total_earnings: { booking_earnings: { grand_total: { data: total } } } },
      },
    };
  },

  'GET /v2/bookings/masked_number': () => ({
    status: true,
    data: { contact_number: '+918045678901' },
  }),
});
