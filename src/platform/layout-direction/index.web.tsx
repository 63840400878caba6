import { useLayoutEffect } from 'react';
import { View } from 'react-native';

import type { LayoutDirection } from './types';

const key = 'layout-direction';
const rightToLeftNow = localStorage.getItem(key) === 'rtl';
const dir = rightToLeftNow ? 'rtl' : 'ltr';
document.documentElement.dir = dir;

/** The browser's View takes `dir`, which the toolkit's types don't know. */
const direction = { dir } as object;

/**
 * A text in another script, a car's name in an Arabic screen, starts where its neighbours start, as
 * on a phone. The toolkit's base rule for texts puts it on the other side.
 */
function alignTextsWithTheScreen() {
  const styles = document.getElementById('react-native-stylesheet') as HTMLStyleElement | null;
  for (const rule of styles?.sheet?.cssRules ?? []) {
    if (!(rule instanceof CSSStyleRule) || rule.style.textAlign !== 'start') continue;
    if (!rule.selectorText.startsWith('.css-')) continue;
    rule.style.textAlign = 'match-parent';
    rule.style.textAlign = '-webkit-match-parent';
  }
}

export const layoutDirection: LayoutDirection = {
  isRightToLeft: () => rightToLeftNow,
  forceRightToLeft: (rightToLeft) => localStorage.setItem(key, rightToLeft ? 'rtl' : 'ltr'),
  Root({ children }) {
    useLayoutEffect(alignTextsWithTheScreen, []);
    return (
      <View {...direction} style={{ flex: 1 }}>
        {children}
      </View>
    );
  },
};
