import { trackApi } from '@/core/analytics/analytics';
import { apiEndpoints } from '@/core/api/endpoints';
import { record, type Id } from '@/core/api/read';
import { send, serverAddress } from '@/core/api/send';

import {
  bookingDetailsRecord,
  bookingsCells,
  type BookingDetailsRecord,
  type BookingsCells,
} from './types';

export interface BookingsQuery {
  /** The dashboard's cards, the bookings tab, or what stands above its list. */
  page: 'home' | 'bookings' | 'action_items';
  page_num?: number;
  booking_state?: string;
  car_id?: Id;
  /** "yyyy-MM-dd HH:mm" */
  start_time?: string;
  end_time?: string;
}

const PER_PAGE = 15;

/** Reports an answer without the codes that open a car. */
function report(screenName: string, answer: object) {
  const safe = JSON.stringify(answer, (key, value) => (key === 'non_kle_otp' ? undefined : value));
  trackApi(screenName, JSON.parse(safe));
}

const bookingsAnswer = record({ bookings_cells: bookingsCells });

/** `screenName` is the name under which analytics gets the answer. */
export async function NewGetItems(
  query: BookingsQuery,
  screenName: string,
): Promise<Partial<BookingsCells>> {
  const url = apiEndpoints.GET_NEW_BOOKINGS;
  const body = await send({ url, query: { ...query, per_page: PER_PAGE } });
  report(screenName, body);
  return bookingsAnswer(body)?.bookings_cells ?? {};
}

/** Here the record itself tells success, whatever `status` says. */
export async function NewGetDetails(
  car_id: Id,
  booking_id: Id,
): Promise<Partial<BookingDetailsRecord>> {
  const url = apiEndpoints.GET_NEW_BOOKING_DETAILS;
  const body = await send({ url, query: { car_id, booking_id }, accept: 'open' });
  if (!body.data) throw body;
  report('BookingDetailsScreen', body.data);
  return bookingDetailsRecord(body.data) ?? {};
}

/**
 * The booking's checklists as they were filled. The id is the one that the host reads.
 * @public
 */
export const NewGetChecklistDetails = (booking_id: string) =>
  send({ url: apiEndpoints.GET_NEW_CHECKLIST_DETAILS, query: { booking_id } });

/**
 * A number under which the guest can be called; path and fields come with the booking.
 * @public
 */
export const GetMaskedGuestNumber = (path: string, params: Record<string, unknown> = {}) =>
  send<{ data: { contact_number: string } }>({
    url: serverAddress(apiEndpoints.SERVICE_API_HOST, path),
    query: params,
  });

/**
 * The bookings among the events of one listing.
 * @public
 */
export const GetItems = (car_id: Id, listingId: Id) =>
  send({
    url: apiEndpoints.GET_BOOKINGS,
    path: { listingId },
    query: { car_id, filter: 'booking' },
  });

/**
 * A booking's details through its listing.
 * @public
 */
export const GetDetails = (listingId: Id, bookingId: Id) =>
  send({ url: apiEndpoints.GET_BOOKING_DETAILS, path: { listingId, bookingId }, method: 'POST' });
