/*
 * Answers with the status or failure that a test sets, and counts requests, including those that
 * then fail.
 */
import type { TrackingPermission, TrackingStatus } from './types';

export const fakeTracking = {
  status: 'unavailable' as TrackingStatus,
  failure: undefined as Error | undefined,
  requests: 0,
};

const status = async () => {
  if (fakeTracking.failure) throw fakeTracking.failure;
  return fakeTracking.status;
};

export const trackingPermission: TrackingPermission = {
  status,
  request() {
    fakeTracking.requests += 1;
    return status();
  },
};
