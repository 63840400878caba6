import { apiEndpoints } from '@/core/api/endpoints';
import { PARAMS } from '@/core/api/params';
import type { Id } from '@/core/api/read';
import { send } from '@/core/api/send';

import {
  creationCheck,
  listingModifyResponse,
  type ListingChange,
  type ListingCreationPrompt,
  type ListingModifyResponse,
} from './types';

/** Whether the host should do something before the car is shared. */
export async function checkListingCreation(
  qel_id?: Id | null,
): Promise<{ action_prompt?: ListingCreationPrompt }> {
  const url = apiEndpoints.CHECK_LISTING_CREATION;
  return creationCheck(await send({ url, query: { qel_id } })) ?? {};
}

/** A confirmed change travels in the query, where the common fields win. */
export async function update(change: ListingChange): Promise<ListingModifyResponse> {
  const request = change.confirm
    ? { query: { ...change, ...PARAMS }, params: false, body: {} }
    : { body: change };
  const url = apiEndpoints.UPDATE_LISTING;
  return listingModifyResponse(await send({ url, method: 'POST', ...request })) ?? {};
}
