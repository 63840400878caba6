/*
 * Asks for a rating through expo-store-review, and answers false without asking where `hasAction`
 * finds no way to do so.
 */
import { hasAction, requestReview } from 'expo-store-review';

import { latestVersion } from './latest-version';
import type { AppStore } from './types';

export const appStore: AppStore = {
  latestVersion,
  async askForReview() {
    if (!(await hasAction())) return false;
    await requestReview();
    return true;
  },
};
