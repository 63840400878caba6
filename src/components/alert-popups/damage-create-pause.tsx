/*
 * Shows the damage message in a PopupSheet and tracks when it is seen, accepted or closed. Closing
 * goes through `handleAckAndCloseClick`, not the plain close that other sheets use.
 */
import { useEffect } from 'react';

import { track } from '@/core/analytics/analytics';
import { theme } from '@/theme/theme';

import { PopupSheet } from './popup-sheet';
import type { PopupProps } from './types';

/**
 * The argument ends the name of the activity: 'close' gives 'damage_reported_create_pause_close'.
 */
const report = (what: 'visible' | 'acknowledge' | 'close') =>
  track('link_clicked', {
    screenName: 'HomeScreen',
    activity: `damage_reported_create_pause_${what}`,
  });

/** A damage was reported: the car can be paused while it is repaired. */
export function DamageCreatePause({
  handleActionClick,
  handleAckAndCloseClick,
  ...popup
}: PopupProps) {
  // `void` drops the result of tracking, since React takes what an effect returns for its cleanup.
  useEffect(() => void report('visible'), []);
  return (
    <PopupSheet
      {...popup}
      height={250}
      colour={theme['color-background-primary']}
      heading={popup.data.main_text}
      text={popup.data.sub_text}
      onPress={() => {
        handleActionClick();
        report('acknowledge');
      }}
      onClose={() => {
        report('close');
        handleAckAndCloseClick({});
      }}
    />
  );
}
