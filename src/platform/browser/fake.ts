/*
 * Records each address in `fakeBrowser.opened` and opens nothing.
 */
import type { Browser } from './types';

export const fakeBrowser = { opened: [] as string[] };

export const browser: Browser = {
  open: async (url) => void fakeBrowser.opened.push(url),
};
