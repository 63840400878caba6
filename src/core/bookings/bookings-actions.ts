import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';

import type { Id } from '@/core/api/read';
import { namesForPage, resourceActions, statusOf } from '@/core/store/resource';
import type { AppThunk, RootState } from '@/core/store/store';

import { NewGetDetails, NewGetItems, type BookingsQuery } from './bookings-api';
import type { BookingsCells } from './types';

type Moment = Date | string | null;

/** The chosen filters of the bookings tab; "all" chooses none. */
export interface FilterValues {
  booking_state?: string;
  car_id?: Id;
  time_duration?: { start_time?: Moment; end_time?: Moment };
}

/** A day of the calendar comes as "yyyyMMdd", every other moment as a date or its JSON text. */
function toDate(moment: Date | string): Date {
  if (typeof moment !== 'string') return moment;
  return moment.length === 8 ? parse(moment, 'yyyyMMdd', new Date()) : parseISO(moment);
}

export function processFiltersAndGetPayload({
  time_duration = {},
  ...filters
}: FilterValues): BookingsQuery {
  const times = (['start_time', 'end_time'] as const).flatMap((side) => {
    const moment = time_duration[side];
    return moment ? [[side, format(toDate(moment), 'yyyy-MM-dd HH:mm')]] : [];
  });
  const chosen = Object.entries(filters).filter(([, value]) => value !== 'all');
  return { ...Object.fromEntries([...chosen, ...times]), page: 'bookings' };
}

/** Whether a page is of the list that the slice holds: asked for with its filters, and next in it. */
const belongs = (
  { query: listed, nextPage }: RootState['NewBooking'],
  query: BookingsQuery,
  pageNo: number,
) => listed === JSON.stringify(query) && (pageNo === 1 || pageNo === nextPage);

const list = resourceActions({
  call: (query: BookingsQuery, page_num: number) =>
    NewGetItems({ ...query, page_num }, 'BookingsScreen'),
  request: (fetch, query, pageNo) => ({
    type: 'BOOKING_REQUEST',
    fetch,
    pageNo,
    query: JSON.stringify(query),
  }),
  receive: ({ bookings = [] }, _, pageNo) => ({ type: 'BOOKING_RECEIVE', items: bookings, pageNo }),
  error: (error, _, pageNo) => ({ type: 'BOOKING_ERROR', error, pageNo }),
  status: ({ NewBooking }, query, pageNo) =>
    belongs(NewBooking, query, pageNo) ? statusOf(NewBooking, namesForPage(pageNo)) : {},
});

/** One page of the bookings tab: the first, or the slice's `nextPage`. Any other asks for nothing. */
export const fetchIfNeeded =
  (filters: FilterValues, pageNo: number): AppThunk<Promise<Partial<BookingsCells>> | undefined> =>
  (dispatch, getState) => {
    const query = processFiltersAndGetPayload(filters);
    const isNext = pageNo > 1 && belongs(getState().NewBooking, query, pageNo);
    return pageNo === 1 || isNext ? dispatch(list.fetchIfNeeded(query, pageNo)) : undefined;
  };

const sender = 'booking-cards'; // the dashboard's older list comes under the same types

/** The bookings that the dashboard shows as cards. */
export const { fetchIfNeeded: fetchHomepageBookingsIfNeeded } = resourceActions({
  call: () => NewGetItems({ page: 'home', page_num: 1 }, 'HomeScreen_bookings'),
  request: (fetch) => ({ type: 'HOME_BOOKING_REQUEST', fetch, sender }),
  receive: (items) => ({ type: 'HOME_BOOKING_RECEIVE', items, sender }),
  error: (error) => ({ type: 'HOME_BOOKING_ERROR', error, sender }),
  status: ({ NewBooking }) => ({
    isFetching: NewBooking.isHomeFetching,
    fetch: NewBooking.homeFetch,
  }),
});

/** The bookings that wait for the host. */
export const { fetchIfNeeded: fetchBookingsActionItemsIfNeeded } = resourceActions({
  call: async () => {
    const answer = await NewGetItems({ page: 'action_items' }, 'BookingsScreen_action_items');
    const items = (answer.bookings ?? []).filter(({ action_card }) => action_card);
    return { items, label: answer.sections?.action_items || 'ACTION ITEMS' };
  },
  request: (fetch) => ({ type: 'BOOKING_REQUEST_ACTION_ITEM', fetch }),
  receive: (answer) => ({ type: 'BOOKING_RECEIVE_ACTION_ITEM', ...answer }),
  error: (error) => ({ type: 'BOOKING_ERROR_ACTION_ITEM', error }),
  status: ({ NewBooking }) => ({
    isFetching: NewBooking.isFetchingActionItem,
    fetch: NewBooking.fetchActionItem,
  }),
});

/** Always asks: of two bookings, the one asked for last is kept. */
export const { fetch: getNewBookingDetails } = resourceActions({
  call: NewGetDetails,
  request: (fetch, _, bookingId) => ({ type: 'NEW_BOOKING_DETAILS_REQUEST', fetch, bookingId }),
  receive: (data) => ({ type: 'NEW_BOOKING_DETAILS_RECEIVE', data }),
  error: (error) => ({ type: 'NEW_BOOKING_DETAILS_ERROR', error }),
  status: ({ NewBooking }) => ({ fetch: NewBooking.detailsFetch }),
});

/** The dashboard has opened the survey of its bookings. */
export const setFeedbackRedirection = () => ({ type: 'SET_FEEDBACK_REDIRECTION' });
