/*
 * Hands each item to React Native's DevSettings, which owns the menu.
 */
import { DevSettings } from 'react-native';

import type { DeveloperMenu } from './types';

export const developerMenu: DeveloperMenu = {
  add: (item, action) => DevSettings.addMenuItem(item, action),
};
