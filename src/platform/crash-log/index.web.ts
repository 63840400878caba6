/*
 * Passes each line to standIn under the name "crash-log", printing nothing itself.
 */
import { standIn } from '@/platform/stand-in';

import type { CrashLog } from './types';

export const crashLog: CrashLog = {
  log: (line) => standIn.report('crash-log', line),
};
