/*
 * Answers store calls from the fields of `fakeAppStore`; while `version` is empty, `latestVersion`
 * rejects.
 */
import type { AppStore } from './types';

export const fakeAppStore = { version: '', showsReview: true, reviews: 0 };

export const appStore: AppStore = {
  async latestVersion() {
    if (!fakeAppStore.version) throw new Error('no store');
    return fakeAppStore.version;
  },
  async askForReview() {
    // Counts the request even when `showsReview` is false.
    fakeAppStore.reviews += 1;
    return fakeAppStore.showsReview;
  },
};
