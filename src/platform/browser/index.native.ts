/*
 * Opens pages with expo-web-browser, dropping its result but passing on a rejection.
 */
import { openBrowserAsync } from 'expo-web-browser';

import type { Browser } from './types';

export const browser: Browser = {
  open: async (url) => void (await openBrowserAsync(url)),
};
