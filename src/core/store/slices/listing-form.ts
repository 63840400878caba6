/*
 * Holds the texts, minimum days and recommendations for the listing form, replaced as one `info`
 * record by each answer, with the request's status.
 */
import { idle, resourceTransitions, type ResourceStatus } from '../resource';
import { sliceReducer } from '../slice';

interface ListingFormInfo {
  min_days?: number;
  title?: string;
  text?: string;
  recommendations?: Record<string, any>[];
}

export interface ListingFormState extends ResourceStatus {
  info: ListingFormInfo;
}

export const listingFormReducer = sliceReducer<ListingFormState>(
  { info: {}, ...idle },
  resourceTransitions({ type: 'LISTING_FORM', receive: (_, { info }) => ({ info }) }),
);
