/*
 * Writes an update status to the crash log as a readable line; a status without a line of its own
 * is logged by its raw value.
 */
import { crashLog } from '@/platform/crash-log';
import type { UpdateStatus } from '@/platform/updates/types';

const lines: Record<string, string> = {
  checking: 'Checking for updates.',
  downloading: 'Downloading package.',
  installing: 'Installing update.',
  'up-to-date': 'Up-to-date.',
  installed: 'Update installed.',
};

export function codePushStatusDidChangeHandler(status: UpdateStatus) {
  crashLog.log(lines[status] ?? `code push update default case, status = ${status}`);
}
