/*
 * Records the forced direction apart from the current one, so forcing doesn't change what
 * isRightToLeft tells.
 */
import { Fragment } from 'react';

import type { LayoutDirection } from './types';

export const fakeDirection = { now: false, forced: undefined as boolean | undefined };

export const layoutDirection: LayoutDirection = {
  isRightToLeft: () => fakeDirection.now,
  forceRightToLeft(rightToLeft) {
    fakeDirection.forced = rightToLeft;
  },
  Root: Fragment,
};
