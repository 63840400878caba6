/*
 * Plays the phone's part in a browser: build variables choose the edition and the platform, and
 * the versions of the system follow from the platform. The identifier is made at the first visit
 * and kept in localStorage.
 */
import Constants from 'expo-constants';
import { Dimensions, PixelRatio } from 'react-native';

import type { Device } from './types';

interface BatteryNavigator extends Navigator {
  getBattery?: () => Promise<{ level: number }>;
}

/**
 * Sixteen random bytes become 32 hexadecimal digits; the padding keeps a byte of 10 as "0a", so
 * the length is fixed.
 */
function browserId(): string {
  // The web port for local notifications reads this key too, for its iPhone token.
  const key = 'device-id';
  const stored = localStorage.getItem(key);
  if (stored) return stored;
  // randomUUID exists on secure pages only; a test server in the local network is not one
  const made = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  localStorage.setItem(key, made);
  return made;
}

const platform = process.env.EXPO_PUBLIC_PLATFORM === 'ios' ? 'ios' : 'android';

export const device: Device = {
  bundleId: process.env.EXPO_PUBLIC_BUNDLE_ID || 'com.velmora.pelio',
  appVersion: Constants.expoConfig?.version ?? '',
  uniqueId: browserId(),
  platform,
  osVersion: platform === 'ios' ? '18' : '15',
  apiLevel: platform === 'ios' ? 0 : 35,
  locale: () => navigator.language.replace('-', '_'),
  window: () => Dimensions.get('window'),
  screen: () => Dimensions.get('screen'),
  pixelRatio: () => PixelRatio.get(),
  async battery() {
    // Where the browser has no getBattery, the optional call gives undefined, which means unknown.
    const battery = await (navigator as BatteryNavigator).getBattery?.();
    return battery?.level;
  },
  async network() {
    // onLine tells whether there is a network but not its kind, hence "other".
    const connected = navigator.onLine;
    return { connected, type: connected ? 'other' : 'none' };
  },
};
