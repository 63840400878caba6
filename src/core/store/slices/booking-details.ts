import { namesFor, resourceTransitions, type Keyed, type KeyedStatus } from '../resource';
import { sliceReducer } from '../slice';

export type BookingDetailsState = KeyedStatus & Keyed<'data', Record<string, any>>;

/** The whole answer, per booking. Two slices hold the same entries: screens read either. */
export const bookingDetailsReducer = sliceReducer<BookingDetailsState>(
  {},
  resourceTransitions({
    type: 'BOOKING_DETAILS',
    names: ({ bookingId }) => namesFor(bookingId),
    receive: (_, { bookingId, data }) => ({ [`data${bookingId}`]: data }),
  }),
);
