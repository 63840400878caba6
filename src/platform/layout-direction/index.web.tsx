import { View } from 'react-native';

import type { LayoutDirection } from './types';

const key = 'layout-direction';
const rightToLeftNow = localStorage.getItem(key) === 'rtl';
const dir = rightToLeftNow ? 'rtl' : 'ltr';
document.documentElement.dir = dir;

/** The browser's View takes `dir`, which the toolkit's types don't know. */
const direction = { dir } as object;

export const layoutDirection: LayoutDirection = {
  isRightToLeft: () => rightToLeftNow,
  forceRightToLeft: (rightToLeft) => localStorage.setItem(key, rightToLeft ? 'rtl' : 'ltr'),
  Root: ({ children }) => (
    <View {...direction} style={{ flex: 1 }}>
      {children}
    </View>
  ),
};
