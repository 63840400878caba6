/*
 * Describes the phone with the help of Expo's modules and React Native. Identifiers and versions
 * are read once, while the module loads; locale, sizes, battery and network are read anew at each
 * call, since they can change while the app runs. Battery and network answer undefined when a
 * reading fails, so callers needn't catch.
 */
import * as Application from 'expo-application';
import { getBatteryLevelAsync } from 'expo-battery';
import { CellularGeneration, getCellularGenerationAsync } from 'expo-cellular';
import { randomUUID } from 'expo-crypto';
import { getLocales } from 'expo-localization';
import { getNetworkStateAsync, NetworkStateType } from 'expo-network';
import * as SecureStore from 'expo-secure-store';
import { Dimensions, PixelRatio, Platform } from 'react-native';

import type { Device, NetworkState } from './types';

/**
 * A generation that isn't listed gives undefined, which NetworkState allows.
 */
const generations: Partial<Record<CellularGeneration, NetworkState['generation']>> = {
  [CellularGeneration.CELLULAR_2G]: '2g',
  [CellularGeneration.CELLULAR_3G]: '3g',
  [CellularGeneration.CELLULAR_4G]: '4g',
  [CellularGeneration.CELLULAR_5G]: '5g',
};

/** iOS has no identifier that can be read at once, so the app makes one and keeps it. */
function iosId(): string {
  const key = 'device-id';
  // The store is read synchronously because uniqueId is a plain field, filled while the module
  // loads.
  const stored = SecureStore.getItem(key);
  if (stored) return stored;
  const made = randomUUID();
  SecureStore.setItem(key, made);
  return made;
}

export const device: Device = {
  bundleId: Application.applicationId ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  uniqueId: Platform.OS === 'android' ? Application.getAndroidId() : iosId(),
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  osVersion: String(Platform.OS === 'android' ? Platform.constants.Release : Platform.Version),
  apiLevel: Platform.OS === 'android' ? Platform.Version : 0,
  // "en-IN" becomes "en_IN"; an empty list of locales gives an empty text.
  locale: () => getLocales()[0]?.languageTag.replace('-', '_') ?? '',
  window: () => Dimensions.get('window'),
  screen: () => Dimensions.get('screen'),
  pixelRatio: () => PixelRatio.get(),
  async battery() {
    // A failure becomes -1, the module's own sign for an unknown level, so one test handles both
    // and 0 stays a real level.
    const level = await getBatteryLevelAsync().catch(() => -1);
    return level < 0 ? undefined : level;
  },
  async network() {
    try {
      const { isConnected, type } = await getNetworkStateAsync();
      const connected = isConnected ?? false;
      // The connection is tested before the type, so Wi-Fi without a connection counts as "none".
      if (!connected) return { connected, type: 'none' };
      if (type === NetworkStateType.WIFI) return { connected, type: 'wifi' };
      if (type !== NetworkStateType.CELLULAR) return { connected, type: 'other' };
      return {
        connected,
        type: 'cellular',
        generation: generations[await getCellularGenerationAsync()],
      };
    } catch {
      return undefined;
    }
  },
};
