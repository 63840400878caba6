import { namesFor, resourceTransitions, type Keyed, type KeyedStatus } from '../resource';
import { sliceReducer } from '../slice';

type ListingEvent = Record<string, any>;
export type ListingEventsState = KeyedStatus & Keyed<'items', ListingEvent[]>;

/** Events of one kind, per listing. Without a listing the action belongs to another slice. */
const listingEvents = (type: string) =>
  sliceReducer<ListingEventsState>(
    {},
    resourceTransitions({
      type,
      names: ({ listingId }) => namesFor(listingId),
      receive: (_, { listingId, items }) => ({ [`items${listingId}`]: items }),
    }),
  );

export const timelineReducer = listingEvents('TIMELINE');
export const bookingReducer = listingEvents('BOOKING');
export const downtimeReducer = listingEvents('DOWNTIME');
