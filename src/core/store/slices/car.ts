/*
 * Holds the host's cars and the list's heading, which each `CAR` answer replaces together, beside
 * the status of that request.
 */
import type { CarListHeading, HostCar } from '@/core/cars/types';

import { idle, resourceTransitions, type ResourceStatus } from '../resource';
import { sliceReducer } from '../slice';

export interface CarState extends ResourceStatus {
  items: HostCar[];
  heading: CarListHeading;
}

export const carReducer = sliceReducer<CarState>(
  { items: [], heading: {}, ...idle },
  resourceTransitions({
    type: 'CAR',
    receive: (_, { items, heading }) => ({ items, heading }),
    keepFetch: true,
  }),
);
