/*
 * Asks the system for a review shortly after mounting, and lets the queue go on however that ends.
 * A launched review counts as the popup's action; a refusal or an error closes it.
 */
import { useEffect, useEffectEvent } from 'react';

import { track } from '@/core/analytics/analytics';
import { appStore } from '@/platform/app-store';
import { device } from '@/platform/device';

import type { PopupProps } from './types';

const report = (activity: string) => track('link_clicked', { screenName: 'HomeScreen', activity });

/** Draws nothing: the system asks for a rating in its own way, or decides not to. */
export function AppRatingPopup({ handleActionClick, handleCloseClick }: PopupProps) {
  // An effect event sees the latest handlers, though the effect below runs only on mount.
  const ask = useEffectEvent(async () => {
    try {
      const isLaunched = await appStore.askForReview();
      if (!isLaunched) return handleCloseClick();
      report('app_rating_popup_launched');
      handleActionClick();
    } catch {
      report('app_rating_popup_error');
      handleCloseClick();
    }
  });
  useEffect(() => {
    // Unmounting during the wait clears the timer, and nothing is asked.
    const timer = setTimeout(() => void ask(), device.platform === 'android' ? 1000 : 0);
    return () => clearTimeout(timer);
  }, []);
  return null;
}
