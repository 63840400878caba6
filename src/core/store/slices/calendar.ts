import { namesFor, resourceTransitions, type Keyed, type KeyedStatus } from '../resource';
import { sliceReducer } from '../slice';

/** One month of a car; an answer that is a success has a true `status`. */
export interface CalendarMonth {
  status?: unknown;
  [field: string]: any;
}

export type CalendarState = KeyedStatus & Keyed<'data', CalendarMonth>;

/** Kept per car and month, as in `data42-202601`. */
export const calendarReducer = sliceReducer<CalendarState>(
  {},
  resourceTransitions({
    type: 'CALENDAR',
    names: ({ carId, month }) => namesFor(`${carId}-${month}`),
    receive: (_, { carId, month, data }) => ({ [`data${carId}-${month}`]: data }),
  }),
);
