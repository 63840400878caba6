/*
 * Collects each logged line in crashLines, where tests can read it.
 */
import type { CrashLog } from './types';

export const crashLines: string[] = [];

export const crashLog: CrashLog = {
  log: (line) => void crashLines.push(line),
};
