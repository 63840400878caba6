/*
 * Ties the programme call to the store: `resourceActions` gets the call and the actions for its
 * start, answer and failure, each carrying the car's id.
 */
import type { Id } from '@/core/api/read';
import type { ApiResponse } from '@/core/api/types';
import { namesFor, resourceActions, statusOf } from '@/core/store/resource';

import { programDetailsApi } from './program-details-api';

/** What the programme says of a car and its host. */
export const programDetailsActions = resourceActions<[carId: Id], ApiResponse>({
  call: programDetailsApi.Get,
  request: (fetch, carId) => ({ type: 'PROGRAM_DETAILS_REQUEST', carId, fetch }),
  receive: (data, carId) => ({ type: 'PROGRAM_DETAILS_RECEIVE', carId, data }),
  error: (error, carId) => ({ type: 'PROGRAM_DETAILS_ERROR', carId, error }),
  // Looked up by names made from the car's id, not for the programme as a whole.
  status: ({ ProgramDetails }, carId) => statusOf(ProgramDetails, namesFor(carId)),
});
