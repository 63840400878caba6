/*
 * Keeps the `info` record of the latest `BANK_DETAILS` answer beside its request status, starting
 * from an empty record.
 */
import { idle, resourceTransitions, type ResourceStatus } from '../resource';
import { sliceReducer } from '../slice';

export interface BankDetailsState extends ResourceStatus {
  info: Record<string, any>;
}

export const bankDetailsReducer = sliceReducer<BankDetailsState>(
  { info: {}, ...idle },
  resourceTransitions({ type: 'BANK_DETAILS', receive: (_, { info }) => ({ info }) }),
);
