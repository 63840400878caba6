import { sameId, type Id } from '@/core/api/read';
import type { BookingDetailsRecord, BookingRecord, BookingsCells } from '@/core/bookings/types';

import { addPage, namesForPage, resourceTransitions } from '../resource';
import { sliceReducer } from '../slice';

type Request = Promise<unknown> | null;

export interface NewBookingState {
  /** The bookings tab: the pages so far, and the next one to ask for; 0 after the last. */
  items: BookingRecord[];
  nextPage: number;
  /** The filters that the list was asked for with. */
  query?: string;
  isFetching?: boolean;
  fetch?: Request;
  error?: unknown;
  isFetchingPage?: boolean;
  [pageField: `pageFetch${number}` | `pageError${number}`]: any;

  homeItems?: Partial<BookingsCells>;
  isHomeFetching?: boolean;
  homeFetch?: Request;
  homeError?: unknown;

  bookingDetails?: Partial<BookingDetailsRecord>;
  /** The booking that the details are of. */
  detailsId?: Id;
  isDetailsetching?: boolean;
  detailsFetch?: Request;
  detailsError?: unknown;

  actionItems?: BookingRecord[];
  actionItemLabel?: string;
  isFetchingActionItem?: boolean;
  fetchActionItem?: Request;
  errorActionItem?: unknown;

  /** The dashboard has opened the survey of its bookings, which it does once a run. */
  isFeedbackRedirected: boolean;
}

/** Names that the slice has had from the start, odd as one of them is. */
const home = { isFetching: 'isHomeFetching', fetch: 'homeFetch', error: 'homeError' };
const details = { isFetching: 'isDetailsetching', fetch: 'detailsFetch', error: 'detailsError' };
const actionItems = {
  isFetching: 'isFetchingActionItem',
  fetch: 'fetchActionItem',
  error: 'errorActionItem',
};

export const newBookingReducer = sliceReducer<NewBookingState>(
  { items: [], nextPage: 0, isFeedbackRedirected: false },
  {
    ...resourceTransitions({
      type: 'BOOKING',
      // a listing's own bookings come under the same types, without a page
      names: ({ pageNo }) => namesForPage(pageNo),
      request: ({ query: current }, { pageNo, query = current }) =>
        // with other filters, the pages after the first are no longer those of this list
        pageNo === 1 && query !== current ? { query, nextPage: 0, isFetchingPage: false } : {},
      receive: ({ items }, { items: page, pageNo }) => ({
        ...addPage(items, pageNo, page),
        ...(pageNo === 1 && { isFetchingPage: false }),
      }),
    }),
    ...resourceTransitions({
      type: 'HOME_BOOKING',
      // the dashboard's older list comes under the same types: it is for the slice `Home`
      names: ({ sender }) => (sender === 'dashboard' ? undefined : home),
      receive: (_, { items }) => ({ homeItems: items }),
    }),
    ...resourceTransitions({
      type: 'NEW_BOOKING_DETAILS',
      names: () => details,
      request: ({ detailsId }, { bookingId }) =>
        bookingId === undefined || sameId(bookingId, detailsId)
          ? {}
          : { detailsId: bookingId, bookingDetails: {} },
      receive: (_, { data }) => ({ bookingDetails: data }),
    }),
    ...resourceTransitions({
      type: {
        request: 'BOOKING_REQUEST_ACTION_ITEM',
        receive: 'BOOKING_RECEIVE_ACTION_ITEM',
        error: 'BOOKING_ERROR_ACTION_ITEM',
      },
      names: () => actionItems,
      receive: (_, { items, label }) => ({ actionItems: items, actionItemLabel: label }),
    }),
    SET_FEEDBACK_REDIRECTION: () => ({ isFeedbackRedirected: true }),
  },
);
