import { app } from '@/platform/app';
import { updates } from '@/platform/updates';

import { codePushStatusDidChangeHandler } from './code-push-status';

/** Looks for a release whenever the app comes back; one that was found runs from the next start. */
export function followReleases() {
  let checking: Promise<void> | undefined;
  return app.onStateChange((state) => {
    if (state !== 'active') return;
    checking ??= updates
      .check(codePushStatusDidChangeHandler)
      .finally(() => (checking = undefined));
  });
}
