import type { HostCar } from '@/core/cars/types';

import { sliceReducer } from '../slice';

type ControlValue = number | string | boolean;

/** One booking preference, as its input holds it. */
export interface AppliedControl {
  id: number | string;
  value: ControlValue;
  default_value?: ControlValue;
  options?: unknown[];
  title?: string;
  icon_url?: string;
}

export interface ListingControlsState {
  selectedCar?: Partial<HostCar>;
  /** By the kind of input, such as toggle or select. */
  appliedFilters: Record<string, AppliedControl>;
  /** By the control's id. */
  favourable_condition: Record<string, ControlValue>;
  /** A value is above the favourable one. */
  unfavourable: boolean;
  controls: Pick<AppliedControl, 'id' | 'value' | 'default_value'>[];
}

export const CHANGE_CAR = 'CHANGE_CAR';
export const APPLY_FILTER = 'APPLY_FILTER';
export const SET_FAVOURABLE = 'SET_FAVOURABLE';

export const listingControlsReducer = sliceReducer<ListingControlsState>(
  {
    selectedCar: {},
    appliedFilters: {},
    favourable_condition: {},
    unfavourable: false,
    controls: [],
  },
  {
    [CHANGE_CAR]: (_, { payload }) => ({ selectedCar: payload }),
    [SET_FAVOURABLE]: (_, { payload }) => ({ favourable_condition: payload }),
    [APPLY_FILTER]: ({ favourable_condition }, { payload }) => {
      const controls = Object.values(payload as Record<string, AppliedControl>).map(
        ({ id, value, default_value }) => ({ id, value, default_value }),
      );
      return {
        appliedFilters: payload,
        controls,
        // nothing is greater than a favourable value that is missing
        unfavourable: controls.some(
          ({ id, value }) => Number(value) > Number(favourable_condition[id] ?? NaN),
        ),
      };
    },
  },
);
