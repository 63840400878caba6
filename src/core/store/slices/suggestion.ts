/*
 * Stores suggestions by car: the answer for car 7 goes to `items7`, apart from the list of any
 * other car.
 */
import { namesFor, resourceTransitions, type Keyed, type KeyedStatus } from '../resource';
import { sliceReducer } from '../slice';

export type SuggestionState = KeyedStatus & Keyed<'items', Record<string, any>[]>;

export const suggestionReducer = sliceReducer<SuggestionState>(
  {},
  resourceTransitions({
    type: 'SUGGESTION',
    names: ({ carId }) => namesFor(carId),
    receive: (_, { carId, items }) => ({ [`items${carId}`]: items }),
  }),
);
