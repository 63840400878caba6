/*
 * Builds the actions that change the listing controls. Two wrap their payload as it is; changing
 * the car is a thunk, because the id must first be looked up among the loaded cars in the store.
 */
import { sameId, type Id } from '@/core/api/read';
import type { AppAction } from '@/core/store/slice';
import {
  APPLY_FILTER,
  CHANGE_CAR,
  SET_FAVOURABLE,
  type ListingControlsState,
} from '@/core/store/slices/listing-controls';
import type { AppThunk } from '@/core/store/store';

export const listingControlsActions = {
  changeCar:
    (carId: Id): AppThunk<AppAction> =>
    (dispatch, getState) => {
      // An id that matches no loaded car still dispatches, with an undefined payload.
      const payload = getState().Car.items.find(({ id }) => sameId(id, carId));
      return dispatch({ type: CHANGE_CAR, payload });
    },

  setFavourableConditions: (payload: ListingControlsState['favourable_condition']): AppAction => ({
    type: SET_FAVOURABLE,
    payload,
  }),

  applyFilter: (payload: ListingControlsState['appliedFilters']): AppAction => ({
    type: APPLY_FILTER,
    payload,
  }),
};
