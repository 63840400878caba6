/*
 * Tells which release runs and fetches a newer one, reporting each step through `onStatus`. A
 * failure of the service doesn't reject the check but ends it with a status: the error's code, or
 * its text when it has none.
 */
import * as Service from 'expo-updates';

import type { Updates } from './types';

interface ReleaseManifest {
  extra?: { expoClient?: { extra?: { releaseLabel?: string } } };
}

const codeOf = (failure: unknown) => String((failure as { code?: string }).code ?? failure);

export const updates: Updates = {
  async running() {
    if (!Service.isEnabled || Service.isEmbeddedLaunch) return undefined;
    const label = (Service.manifest as ReleaseManifest).extra?.expoClient?.extra?.releaseLabel;
    return { appVersion: Service.runtimeVersion ?? '', label: label ?? '' };
  },
  async check(onStatus) {
    if (!Service.isEnabled) return;
    try {
      onStatus('checking');
      if (!(await Service.checkForUpdateAsync()).isAvailable) return onStatus('up-to-date');
      onStatus('downloading');
      await Service.fetchUpdateAsync();
      // Nothing here reloads the app, so the code that runs stays the same until the next start.
      onStatus('installed');
    } catch (failure) {
      onStatus(codeOf(failure));
    }
  },
};
