/*
 * Replays the statuses that a test has listed, in their order, and counts the checks. With none
 * listed, a check reports nothing.
 */
import type { RunningUpdate, Updates, UpdateStatus } from './types';

export const fakeUpdates = {
  running: undefined as RunningUpdate | undefined,
  /** What a check reports. */
  statuses: [] as UpdateStatus[],
  checks: 0,
  reset: () => void Object.assign(fakeUpdates, { running: undefined, statuses: [], checks: 0 }),
};

export const updates: Updates = {
  running: async () => fakeUpdates.running,
  async check(onStatus) {
    fakeUpdates.checks += 1;
    fakeUpdates.statuses.forEach(onStatus);
  },
};
