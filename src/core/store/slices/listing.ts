import { sameId } from '@/core/api/read';

import {
  addPage,
  namesForPage,
  resourceTransitions,
  type Keyed,
  type PagedStatus,
} from '../resource';
import { sliceReducer } from '../slice';

interface PauseOption {
  pause_id?: number | string;
  starts?: string;
  ends?: string;
}

/** One listing of a car, as the server sends it, with the pause that its modify button offers. */
export interface ListingRecord {
  action_buttons?: { id: number | string; options?: PauseOption[] }[];
  pause_id?: number | string;
  pauseStarts?: string;
  pauseEnds?: string;
  [field: string]: any;
}

/** `nextPage` is -1 after the last page, and absent while the first one is on its way. */
export type ListingState = PagedStatus &
  Keyed<'items', ListingRecord[]> &
  Keyed<'nextPage', number> &
  Keyed<'didInvalidate', boolean>;

const MODIFY_BUTTON = 0;

function withPause(listing: ListingRecord): ListingRecord {
  const modify = listing.action_buttons?.find(({ id }) => sameId(id, MODIFY_BUTTON));
  const pause = modify?.options?.find(({ pause_id }) => Boolean(pause_id));
  if (!pause) return listing;
  return {
    ...listing,
    pause_id: pause.pause_id,
    pauseStarts: pause.starts,
    pauseEnds: pause.ends,
  };
}

function invalid(carId: string, didInvalidate: boolean) {
  const change: Partial<ListingState> = {};
  change[`didInvalidate${carId}`] = didInvalidate;
  return change;
}

/** The listings of each car. An invalidated list is fetched again when its screen is seen. */
export const listingReducer = sliceReducer<ListingState>(
  {},
  {
    ...resourceTransitions<ListingState>({
      type: 'LISTING',
      names: ({ carId, pageNo }) => namesForPage(pageNo, carId),
      request: (_, { carId, pageNo }) =>
        pageNo === 1
          ? { [`nextPage${carId}`]: undefined, ...invalid(carId, false) }
          : { [`isFetchingPage${carId}`]: pageNo },
      receive: (state, { carId, pageNo, items, next_page }) => {
        const page = Array.isArray(items) ? items.map(withPause) : [];
        return {
          [`items${carId}`]: addPage(state[`items${carId}`], pageNo, page).items,
          [`nextPage${carId}`]: next_page,
          ...(pageNo === 1 && invalid(carId, false)),
        };
      },
      error: (_, { carId, pageNo }) => (pageNo === 1 ? invalid(carId, false) : {}),
    }),
    LISTING_INVALIDATE: (_, { carId }) => invalid(carId, true),
  },
);
