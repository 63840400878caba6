import { standIn } from '@/platform/stand-in';

import type { Attribution } from './types';

export const attribution: Attribution = {
  // The settings, `devKey` among them, are left out of the report.
  start: async () => standIn.report('attribution', { event: 'start' }),
  onInstallConversion: (listener) => standIn.listen('attribution', listener),
  sendEvent: async (event, values) => standIn.report('attribution', { event, values }),
};
