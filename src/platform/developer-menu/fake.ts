/*
 * Keeps actions by item name for tests; a repeated name overwrites.
 */
import type { DeveloperMenu } from './types';

export const developerItems = new Map<string, () => void>();

export const developerMenu: DeveloperMenu = {
  add: (item, action) => void developerItems.set(item, action),
};
