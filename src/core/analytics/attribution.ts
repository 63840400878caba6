/*
 * Passes app events to the attribution service and turns a first launch's conversion into one such
 * event. The conversion's status is looked up in a table, and the result goes out by the same
 * function as other events.
 */
import { format } from 'date-fns/format';

import { settings } from '@/core/config/settings';
import { attribution } from '@/platform/attribution';
import type { InstallConversion } from '@/platform/attribution/types';
import { device } from '@/platform/device';

/** Tells the install-attribution service what the host did. Nobody waits for it or hears of a failure. */
export function sendAttributionEvent(name: string, values: Record<string, unknown> = {}) {
  const now = new Date();
  const common = { date: format(now, 'PP'), time: format(now, 'p'), device_id: device.uniqueId };
  // A value named like a common field replaces it, since it is spread later.
  attribution.sendEvent(name, { ...common, ...values }).catch(console.debug);
}

const installTypes: Record<string, string> = {
  Organic: 'organic',
  'Non-organic': 'non-organic',
};

function reportInstall({
  is_first_launch,
  af_status = '',
  media_source,
  campaign,
}: InstallConversion) {
  if (String(is_first_launch) !== 'true') return;
  // A status outside the table, such as the default '', gives undefined, and the event then goes
  // without install_type.
  const install_type = installTypes[af_status];
  sendAttributionEvent('install_event', {
    ...(install_type && { install_type }),
    ...(install_type === 'non-organic' && { media_source, campaign }),
  });
}

export function startAttribution() {
  // Registered before the start, so that a conversion delivered while starting finds its handler.
  attribution.onInstallConversion(reportInstall);
  attribution
    .start({ devKey: settings.attributionKey, appId: settings.storeIdIos, waitForTracking: 10 })
    .catch(console.debug);
}
