/*
 * Passes events, screens and identities to the analytics bridge. The main channel first leaves out
 * personal fields if tracking was denied, while the second skips that step. Apart from setup,
 * which answers with a flag, a failure ends as a line in the crash log, so callers may ignore the
 * result.
 */
import { PARAMS } from '@/core/api/params';
import { env } from '@/core/config/env';
import { tenantSettings } from '@/core/config/tenant-settings';
import { notify } from '@/core/notifications/notify';
import { keyValueStore } from '@/core/storage/key-value-store';
import { analyticsBridge } from '@/platform/analytics-bridge';
import { crashLog } from '@/platform/crash-log';
import { device } from '@/platform/device';
import { trackingPermission } from '@/platform/tracking-permission';

import { identityOf, iosIdentityOf, type Identity } from './identity';

export type EventProperties = Record<string, unknown>;

/** No failure of analytics ever reaches a caller. */
function logFailure(operation: string, failure: unknown) {
  crashLog.log(`error in analytics ${operation} = ${failure}`);
}

/** Debug editions show every event on the phone. */
function showEvent(title: string, text: string) {
  // Needs a debug edition, and env can still silence it.
  if (tenantSettings.isDebug && !env.hideEventNotifications) notify({ title, text });
}

/** Drops what names the host, when he has refused to be tracked. */
async function permitted(properties: EventProperties | undefined): Promise<EventProperties> {
  try {
    // Any status but 'denied' lets everything through, also 'unavailable'. The copy turns missing
    // properties into {}.
    if ((await trackingPermission.status()) !== 'denied') return { ...properties };
    // Removes four keys and keeps the others: { name, cars } becomes { cars }.
    const { email, phone, phoneNumber, name, ...rest } = properties ?? {};
    return rest;
  } catch {
    // A status that can't be read is treated as no refusal.
    return { ...properties };
  }
}

export async function setup(): Promise<{ enabled: boolean }> {
  try {
    // Collection starts only after the configuration has succeeded.
    await analyticsBridge.configure();
    await analyticsBridge.startCollection();
    return { enabled: true };
  } catch {
    return { enabled: false };
  }
}

/** An event on the main channel. */
export async function track(event: string, props?: EventProperties): Promise<void> {
  try {
    // Neither read depends on the other, so they run side by side.
    const [allowed, session_id] = await Promise.all([
      permitted(props),
      keyValueStore.get('SESSION_ID'),
    ]);
    showEvent(event, JSON.stringify(props));
    // The order decides who wins: PARAMS and then session_id replace fields of the same name from
    // the caller.
    analyticsBridge.sendEventSegment(event, { ...allowed, ...PARAMS, session_id });
  } catch (failure) {
    logFailure('track', failure);
  }
}

/** An event on the second channel, which gets the properties as they are. */
export async function trackCT(event: string, props: EventProperties = {}): Promise<void> {
  try {
    showEvent(event, JSON.stringify(props));
    analyticsBridge.sendEventCleverTap(event, { ...props, ...PARAMS });
  } catch (failure) {
    logFailure('trackCT', failure);
  }
}

export async function screen(name = '', _params?: object): Promise<void> {
  try {
    showEvent('screenload', name);
    // An empty name is shown in debug editions but never sent.
    if (name) analyticsBridge.setScreen(name);
  } catch (failure) {
    logFailure('screen', failure);
  }
}

/** Reports a server's answer. */
export async function trackApi(screenName: string, data?: object): Promise<void> {
  try {
    // The answer travels as one JSON text, after the personal fields were dropped; without data it
    // is "{}".
    const response = JSON.stringify(await permitted(data && { ...data }));
    showEvent('api_responses', JSON.stringify({ ...data, screenName }));
    analyticsBridge.sendEventSegment('api_responses', { screenName, response });
  } catch (failure) {
    logFailure('trackApi', failure);
  }
}

export async function identify(_userId: string, user: Identity): Promise<void> {
  try {
    // Everything but Android gets the iOS names. Being inside the try, a user that can't be read
    // ends in the log too.
    const identity = device.platform === 'android' ? identityOf(user) : iosIdentityOf(user);
    analyticsBridge.sendIdentityEvent(identity);
  } catch (failure) {
    logFailure('identify', failure);
  }
}

export function reset(): void {
  try {
    // Runs at once, with nothing to await.
    analyticsBridge.reset();
  } catch (failure) {
    logFailure('reset', failure);
  }
}
