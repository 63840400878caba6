import { standIn } from '@/platform/stand-in';

import { latestVersion } from './latest-version';
import type { AppStore } from './types';

export const appStore: AppStore = {
  latestVersion,
  async askForReview() {
    standIn.report('app-store', 'review');
    return standIn.available();
  },
};
