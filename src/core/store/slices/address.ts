import { idle, resourceTransitions, type ResourceStatus } from '../resource';
import { sliceReducer } from '../slice';

export interface AddressState extends ResourceStatus {
  /** The whole answer; an empty list until there is one. */
  items: { data?: Record<string, any>[] };
}

export const addressReducer = sliceReducer<AddressState>(
  { items: [] as AddressState['items'], ...idle },
  resourceTransitions({
    type: 'ADDRESS',
    receive: (_, { items }) => ({ items }),
    keepFetch: true,
  }),
);
