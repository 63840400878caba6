/*
 * Tells the kind of device from its platform and screen size, and derives from it the space to
 * keep free at each side. `getInset` builds on the other checks. Sizes are read anew at every
 * call, so the results follow a turn of the device.
 */
import { Platform } from 'react-native';

import { device } from '@/platform/device';
import type { Size } from '@/platform/device/types';

const isIos = () => Platform.OS === 'ios';

/** An iPhone whose screen reaches under a notch and a home bar. */
export function isIPhoneX(): boolean {
  const { width, height } = device.window();
  // Sorting makes the check independent of rotation: 812 by 375 also gives "375x812".
  const sides = [width, height].sort((a, b) => a - b).join('x');
  return isIos() && ['375x812', '414x896'].includes(sides);
}

export function isIPad(): boolean {
  const { width, height } = device.window();
  return isIos() && !isIPhoneX() && (Math.min(width, height) >= 768 || width === height);
}

/** Whether a side of the screen has so many pixels. */
export const msp = ({ width, height }: Size, limit: number) =>
  device.pixelRatio() * Math.max(width, height) >= limit;

export const isPortrait = () => device.screen().height >= device.screen().width;
/**
 * Both comparisons include equality, so a square screen is portrait and landscape at once.
 */
export const isLandscape = () => device.screen().width >= device.screen().height;
/**
 * Counts pixels, not points: at ratio 2, a long side of 1024 gives 2048 and reaches 1900, while
 * 667 gives 1334 and doesn't.
 */
export const isTablet = () => msp(device.screen(), device.pixelRatio() < 2 ? 1000 : 1900);
/** @public */
export const isPhone = () => !isTablet();

export function statusBarHeight(): number {
  if (!isIos()) return 0;
  // Must come before the portrait check: an iPad keeps its 20 points when turned, a phone has
  // none.
  if (isIPad()) return 20;
  if (!isPortrait()) return 0;
  return isIPhoneX() ? 44 : 20;
}

/** Points that the screen's own furniture takes from a side. */
export function getInset(side: string): number | undefined {
  switch (side) {
    // The inset of one side, not the sum of both; "vertical" likewise gives the top alone.
    case 'horizontal':
    case 'left':
    case 'right':
      return isIPhoneX() && isLandscape() ? 44 : 0;
    case 'vertical':
    case 'top':
      return statusBarHeight();
    case 'bottom':
      if (!isIPhoneX()) return 0;
      return isPortrait() ? 34 : 24;
    default:
      return undefined;
  }
}

interface Scrollable {
  scrollTo(target: { x: number; y: number; animated: boolean }): void;
}

/** @public */
export function scrollHandler(ref?: { current: Scrollable | null }, x = 0, y = 0): void {
  // Does nothing while the ref is missing or empty; without coordinates it scrolls back to the
  // start.
  ref?.current?.scrollTo({ x, y, animated: true });
}
