/*
 * Builds the Expo configuration for one edition of the app, chosen from editions.json by the
 * bundle identifier in the environment. The same identifier becomes the Android package and the
 * iOS bundle, and its second part picks the folder of pictures. Web links, the Facebook scheme and
 * updates hang on further environment variables and stay off while these are unset. It is all
 * worked out when the module loads, so an unknown identifier stops the build with an error before
 * anything is exported.
 */
import type { ExpoConfig } from 'expo/config';

import editions from './src/core/config/editions.json';

const bundleId = process.env.EXPO_PUBLIC_BUNDLE_ID || 'com.velmora.pelio';
/**
 * The cast promises an edition for every string, but an unknown key gives undefined at run time,
 * hence the check below.
 */
const edition = (editions as Record<string, { name: string; scheme: string }>)[bundleId];
if (!edition) {
  throw new Error(
    `No edition has the bundle identifier "${bundleId}". Set EXPO_PUBLIC_BUNDLE_ID to one of: ${Object.keys(editions).join(', ')}.`,
  );
}
// where Facebook's sign-in page leads back to
const facebookAppId = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID;
/**
 * Goes by position: "a.b.c" gives the tenant b and the flavor c, and the first part is dropped.
 * The tenant must be the name of a folder in src/assets.
 */
const [, tenant, flavor] = bundleId.split('.');
const pictures = `./src/assets/${tenant}`;

/** The programme's web site, whose links open the operator's editions: the host app's lie below one word. */
const { EXPO_PUBLIC_PROGRAMME_SITE: programme } = process.env;
/**
 * The hostname leaves out scheme, port and path, since both the intent filter and the applinks
 * entry take a bare host. An address without a scheme makes new URL throw.
 */
const site = tenant === 'velmora' && programme ? new URL(programme).hostname : undefined;
const siteLinks = {
  scheme: 'https',
  host: site,
  pathPrefix: flavor === 'pelio' ? '/pelio' : undefined,
};

/** Only releases that are signed with the certificate's key are taken; without one there are none. */
const { UPDATES_URL, UPDATES_CERTIFICATE, RELEASE_LABEL } = process.env;
/**
 * Both values are needed; with one of them missing, updates are off altogether. With NEVER, a
 * start doesn't look for an update by itself, so the app's code has to ask.
 */
const updates: ExpoConfig['updates'] =
  UPDATES_URL && UPDATES_CERTIFICATE
    ? {
        url: UPDATES_URL,
        codeSigningCertificate: UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        checkAutomatically: 'NEVER',
      }
    : { enabled: false };

/**
 * The name serves as folder and as file ending: 500Medium leads to
 * 500Medium/IBMPlexSans_500Medium.ttf. It has to match the package's own spelling.
 */
const face = (name: string, weight: number) => ({
  path: `./node_modules/@expo-google-fonts/ibm-plex-sans/${name}/IBMPlexSans_${name}.ttf`,
  weight,
});
const regular = face('400Regular', 400);
const medium = face('500Medium', 500);
const semiBold = face('600SemiBold', 600);

/** iOS reads the faces' names from the files, Android gets them here (see src/theme/fonts.ts). */
const fonts = {
  ios: { fonts: [regular.path, medium.path, semiBold.path] },
  android: {
    fonts: [
      { fontFamily: 'IBMPlexSans', fontDefinitions: [regular, medium, semiBold] },
      { fontFamily: 'IBMPlexSans-Medium', fontDefinitions: [medium, semiBold] },
      { fontFamily: 'IBMPlexSans-SemiBold', fontDefinitions: [semiBold] },
    ],
  },
};

/**
 * The runtime version follows the version here, so an update only reaches builds with the same
 * number: raise it whenever native code changes. A Facebook id of 123 adds the scheme fb123 to the
 * edition's own.
 */
const config: ExpoConfig = {
  name: edition.name,
  slug: 'host-app',
  version: '6.10.0',
  scheme: facebookAppId ? [edition.scheme, `fb${facebookAppId}`] : edition.scheme,
  orientation: 'default',
  userInterfaceStyle: 'light',
  icon: `${pictures}/app-icon.png`,
  android: {
    package: bundleId,
    googleServicesFile: process.env.ANDROID_PUSH_CONFIG || undefined,
    intentFilters: site
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            data: [siteLinks],
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : [],
    permissions: [
      'CAMERA',
      'READ_MEDIA_IMAGES',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'ACCESS_FINE_LOCATION',
      'READ_CONTACTS',
      'POST_NOTIFICATIONS',
    ],
    adaptiveIcon: {
      foregroundImage: `${pictures}/adaptive-icon.png`,
      backgroundColor: '#ffffff',
    },
  },
  ios: {
    bundleIdentifier: bundleId,
    associatedDomains: site ? [`applinks:${site}`] : [],
    supportsTablet: true,
    usesAppleSignIn: true,
    infoPlist: {
      NSCameraUsageDescription: 'Take photos of your car, its documents and its condition.',
      NSPhotoLibraryUsageDescription: 'Choose photos of your car and its documents.',
      NSLocationWhenInUseUsageDescription: 'Find the place where guests pick up your car.',
      NSContactsUsageDescription: 'Choose the friends whom you want to invite.',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${pictures}/favicon.png` },
  plugins: [
    ['expo-font', fonts],
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY_ANDROID,
        iosGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY_IOS,
      },
    ],
    [
      'react-native-permissions',
      {
        iosPermissions: [
          'Camera',
          'PhotoLibrary',
          'LocationWhenInUse',
          'Contacts',
          'Notifications',
        ],
      },
    ],
    ['expo-notifications', { enableBackgroundRemoteNotifications: true }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Find out which advertisements bring hosts to us.' },
    ],
    ['expo-splash-screen', { image: `${pictures}/splash.png`, backgroundColor: '#ffffff' }],
  ],
  updates,
  runtimeVersion: { policy: 'appVersion' },
  extra: { supportsRTL: true, releaseLabel: RELEASE_LABEL },
  experiments: { reactCompiler: true },
};

export default config;
