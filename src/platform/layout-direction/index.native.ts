/*
 * Leaves the direction to React Native's I18nManager; the native layout follows it, so Root adds
 * no view.
 */
import { Fragment } from 'react';
import { I18nManager } from 'react-native';

import type { LayoutDirection } from './types';

export const layoutDirection: LayoutDirection = {
  isRightToLeft: () => I18nManager.isRTL,
  forceRightToLeft(rightToLeft) {
    I18nManager.allowRTL(rightToLeft);
    I18nManager.forceRTL(rightToLeft);
  },
  Root: Fragment,
};
