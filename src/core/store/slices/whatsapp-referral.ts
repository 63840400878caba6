/*
 * Keeps the answer about referred contacts whole, beside the status of its call; it starts as an
 * empty object, so `referrals` is missing until an answer arrives.
 */
import { idle, resourceTransitions, type ResourceStatus } from '../resource';
import { sliceReducer } from '../slice';

export interface WhatsappReferralState extends ResourceStatus {
  userReferredContacts: { referrals?: { referee_phone?: string; [field: string]: any }[] };
}

/** The contacts that the host has already referred. */
export const whatsappReferralReducer = sliceReducer<WhatsappReferralState>(
  { userReferredContacts: {}, ...idle },
  resourceTransitions({
    type: 'USER_REFERRED_CONTACTS',
    receive: (_, { info }) => ({ userReferredContacts: info }),
  }),
);
