/*
 * Passes analytics calls on to native modules, found by name at each call. Importing this
 * therefore works in a build without them, and the failure comes with the first use.
 */
import { NativeModules, Platform } from 'react-native';

import type { AnalyticsBridge } from './types';

const bridgeName = Platform.OS === 'android' ? 'VlxAnalyticsManager' : 'RNVelmoraAnalytics';

function nativeModule(name: string) {
  const found = NativeModules[name];
  if (!found) throw new Error(`This build has no module ${name}`);
  return found;
}

export const analyticsBridge: AnalyticsBridge = {
  // The async wrapper turns a missing module into a rejection; the calls that send events throw
  // directly.
  configure: async () => nativeModule(bridgeName).configure(),
  // Collection is switched on in a separate module, so it can fail while the bridge itself is
  // present.
  startCollection: async () => nativeModule('MobileAnalytics').setCollectionEnabled(true),
  sendEventSegment: (event, properties) =>
    nativeModule(bridgeName).sendEventSegment(event, properties),
  sendEventCleverTap: (event, properties) =>
    nativeModule(bridgeName).sendEventCleverTap(event, properties),
  setScreen: (name) => nativeModule(bridgeName).setScreen(name),
  sendIdentityEvent: (identity) => nativeModule(bridgeName).sendIdentityEvent(identity),
  reset: () => nativeModule(bridgeName).reset(),
};
