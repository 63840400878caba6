/*
 * Keeps keyless-entry answers and request status under names built from the car's id, so car 42's
 * answer is in `data42`.
 */
import { namesFor, resourceTransitions, type Keyed, type KeyedStatus } from '../resource';
import { sliceReducer } from '../slice';

export type KleState = KeyedStatus & Keyed<'data', Record<string, any>>;

/** Keyless-entry data per car. */
export const kleReducer = sliceReducer<KleState>(
  {},
  resourceTransitions({
    type: 'KLE',
    names: ({ carId }) => namesFor(carId),
    receive: (_, { carId, data }) => ({ [`data${carId}`]: data }),
  }),
);
