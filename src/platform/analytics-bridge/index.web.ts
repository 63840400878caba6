import { standIn } from '@/platform/stand-in';

import type { AnalyticsBridge } from './types';

/**
 * Callers nest their values, as in `{ event, properties }`, so a property called `operation` can't
 * overwrite the one set here.
 */
const report = (operation: string, data?: object) =>
  standIn.report('analytics', { operation, ...data });

export const analyticsBridge: AnalyticsBridge = {
  configure: async () => report('configure'),
  startCollection: async () => {},
  sendEventSegment: (event, properties) => report('sendEventSegment', { event, properties }),
  sendEventCleverTap: (event, properties) => report('sendEventCleverTap', { event, properties }),
  setScreen: (name) => report('setScreen', { name }),
  sendIdentityEvent: (identity) => report('sendIdentityEvent', { identity }),
  reset: () => report('reset'),
};
