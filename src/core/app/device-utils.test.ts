/*
 * Gives the fake device one size and pixel ratio per row, and checks that the insets and the
 * device kind agree for it.
 */
import { device } from '@/platform/device/fake';

import { getInset, isIPad, isIPhoneX, isTablet } from './device-utils';

test.each([
  ['an iPhone with a notch, upright', 375, 812, 3, [44, 34, 0]],
  ['the same, turned', 812, 375, 3, [0, 24, 44]],
  ['an older iPhone', 375, 667, 2, [20, 0, 0]],
  ['an iPad', 768, 1024, 2, [20, 0, 0]],
])('the insets of %s', (name, width, height, scale, insets) => {
  const size = { width, height };
  Object.assign(device, { window: () => size, screen: () => size, pixelRatio: () => scale });
  expect(['top', 'bottom', 'left'].map(getInset)).toEqual(insets);
  expect(isIPad()).toBe(name === 'an iPad');
  // A bottom inset, 34 upright or 24 turned, belongs to the notched iPhone alone, so it serves as
  // the expected answer.
  expect(isIPhoneX()).toBe(insets[1] !== 0);
  expect(isTablet()).toBe(scale * Math.max(width, height) >= 1900);
  expect(getInset('middle')).toBeUndefined();
});
