import type { Device } from './types';

/** Tests may change every field, the edition's bundle identifier before the code that reads it. */
export const device: { -readonly [K in keyof Device]: Device[K] } = {
  bundleId: process.env.TEST_BUNDLE_ID ?? 'com.velmora.pelio',
  appVersion: '6.10.0',
  uniqueId: 'test-device',
  platform: 'android',
  osVersion: '15',
  apiLevel: 35,
  locale: () => 'en_IN',
  window: () => ({ width: 390, height: 844 }),
  screen: () => ({ width: 390, height: 844 }),
  pixelRatio: () => 3,
  battery: async () => 0.8,
  network: async () => ({ connected: true, type: 'wifi' }),
};
