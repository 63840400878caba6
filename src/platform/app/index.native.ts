/*
 * Connects the app to the phone through React Native's `AppState`, `Linking` and `BackHandler`,
 * with Expo for Android's settings screens and the reload. Subscriptions come back as plain
 * functions that remove them. A link or settings screen that can't be opened through `open` or
 * `startAndroidSettings` gives false instead of a rejection.
 */
import { reloadAppAsync } from 'expo';
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { AppState, BackHandler, Linking, Platform } from 'react-native';

import type { App, AppState as State } from './types';

/**
 * Null and states that the app doesn't know count as active.
 */
const asState = (state: string | null): State =>
  state === 'background' || state === 'inactive' ? state : 'active';

async function startAndroidSettings(action: string, data?: string) {
  if (Platform.OS !== 'android') return false;
  try {
    // A phone may lack the screen for an action. The rejection becomes false, which lets
    // `openLocationSettings` fall back.
    await startActivityAsync(action, { data });
    return true;
  } catch {
    return false;
  }
}

export const app: App = {
  state: () => asState(AppState.currentState),
  onStateChange(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(asState(state)));
    return () => subscription.remove();
  },
  // A start without a screen is in the background from its first moment.
  isHeadless: () => AppState.currentState === 'background',

  launchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },

  // Both outcomes of `openURL` become an answer, so callers need no catch of their own.
  open: (link) =>
    Linking.openURL(link).then(
      () => true,
      () => false,
    ),
  canOpen: (link) => Linking.canOpenURL(link).catch(() => false),
  openSettings: () => Linking.openSettings(),
  async openLocationSettings() {
    // On iOS the first call is false at once, so the app's own settings page opens there, as it
    // does on an Android phone that can't show the location screen.
    if (!(await startAndroidSettings(ActivityAction.LOCATION_SOURCE_SETTINGS))) {
      await Linking.openSettings();
    }
  },
  startAndroidSettings,

  setLanguage: () => {},
  restart: () => reloadAppAsync(),
  exit: () => BackHandler.exitApp(),

  onHardwareBack(handler) {
    // React Native asks the newest handler first and stops at one that answers true, so no list is
    // kept here.
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
