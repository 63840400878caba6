/*
 * Notes the first run of an edition in storage and asks for the tracking permission on iOS 14 or
 * later. The two run side by side without being awaited, and the answer to the question goes both
 * to storage and to the state.
 */
import type { Dispatch } from 'react';

import { bundleFlavor } from '@/core/config/tenant-settings';
import { keyValueStore } from '@/core/storage/key-value-store';
import { crashLog } from '@/platform/crash-log';
import { device } from '@/platform/device';
import { trackingPermission } from '@/platform/tracking-permission';

import type { NotificationAction } from './notification-context';

async function markFirstRun() {
  const key = `${bundleFlavor.tenant}_subscription_install`;
  if (!(await keyValueStore.get(key))) await keyValueStore.set(key, 'true');
}

async function askToTrack(record: Dispatch<NotificationAction>) {
  // Compares the main version alone: "13.7" gives 13 and stops here, "17.2" gives 17 and goes on.
  if (device.platform !== 'ios' || parseInt(device.osVersion, 10) < 14) return;
  try {
    const status = await trackingPermission.request();
    // An unavailable status is stored and recorded like a consent; the remaining ones are just
    // logged.
    if (status !== 'authorized' && status !== 'unavailable') {
      crashLog.log(`Tracking status = ${status}`);
      return;
    }
    await keyValueStore.set('IS_APP_TRACKING_ENABLED', JSON.stringify(status));
    record({ type: 'trackingPermission', payload: status });
  } catch (failure) {
    crashLog.log(`Tracking status error = ${failure}`);
  }
}

/** Marks the edition's first run on this device, and asks on an iPhone whether it may be tracked. */
export function withMoEngage(record: Dispatch<NotificationAction>) {
  void markFirstRun();
  void askToTrack(record);
}
