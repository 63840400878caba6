import type { ExpoConfig } from 'expo/config';

import editions from './src/core/config/editions.json';

const bundleId = process.env.EXPO_PUBLIC_BUNDLE_ID || 'com.velmora.pelio';
const edition = (editions as Record<string, { name: string; scheme: string }>)[bundleId];
if (!edition) {
  throw new Error(
    `No edition has the bundle identifier "${bundleId}". Set EXPO_PUBLIC_BUNDLE_ID to one of: ${Object.keys(editions).join(', ')}.`,
  );
}
const pictures = `./src/assets/${bundleId.split('.')[1]}`;

const config: ExpoConfig = {
  name: edition.name,
  slug: 'host-app',
  version: '6.10.0',
  scheme: edition.scheme,
  orientation: 'default',
  userInterfaceStyle: 'light',
  icon: `${pictures}/app-icon.png`,
  android: {
    package: bundleId,
    adaptiveIcon: {
      foregroundImage: `${pictures}/adaptive-icon.png`,
      backgroundColor: '#ffffff',
    },
  },
  ios: { bundleIdentifier: bundleId, supportsTablet: true },
  web: { bundler: 'metro', output: 'single', favicon: `${pictures}/favicon.png` },
  plugins: [
    ['expo-splash-screen', { image: `${pictures}/splash.png`, backgroundColor: '#ffffff' }],
  ],
  extra: { supportsRTL: true },
  experiments: { reactCompiler: true },
};

export default config;
