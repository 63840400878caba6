import { NativeModules } from 'react-native';

import type { CrashLog } from './types';

/** The crash reporter's own kit is part of the phone builds that have it, and only of those. */
const reporter: { log?: (line: string) => void } | undefined = NativeModules.CrashReporter;

export const crashLog: CrashLog = {
  log(line) {
    if (__DEV__) console.debug(line);
    reporter?.log?.(line);
  },
};
