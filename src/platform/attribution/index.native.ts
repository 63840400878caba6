import { NativeEventEmitter, NativeModules } from 'react-native';

import type { Attribution, InstallConversion } from './types';

/** The service's own kit is part of the phone builds that have it, and only of those. */
const kit = NativeModules.InstallAttribution;
const events = kit && new NativeEventEmitter(kit);

export const attribution: Attribution = {
  start: async (settings) =>
    kit?.start({
      ...settings,
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
    }),
  onInstallConversion(listener) {
    const subscription = events?.addListener(
      'installConversion',
      ({ data }: { data: InstallConversion }) => listener(data),
    );
    return () => subscription?.remove();
  },
  sendEvent: async (name, values) => kit?.sendEvent(name, values),
};
