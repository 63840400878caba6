/*
 * Holds the referral answer in the store beside the status of its call, with an empty object until
 * one arrives.
 */
import { idle, resourceTransitions, type ResourceStatus } from '../resource';
import { sliceReducer } from '../slice';

export interface ReferralState extends ResourceStatus {
  /** The whole answer about the referral programme. */
  info: Record<string, any>;
}

export const referralReducer = sliceReducer<ReferralState>(
  { info: {}, ...idle },
  resourceTransitions({ type: 'REFERRAL', receive: (_, { info }) => ({ info }) }),
);
