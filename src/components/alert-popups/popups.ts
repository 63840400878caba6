import type { ComponentType } from 'react';

import type { PopupName } from '@/core/home/alert-types';

import { AppRatingPopup } from './app-rating-popup';
import { CommonPopup } from './common-popup';
import { CongratsAlert } from './congrats-alert';
import { DamageCreatePause } from './damage-create-pause';
import { HostDenialSurvey } from './host-denial-survey';
import { JitBookingAllocation } from './jit-booking-allocation';
import { PauseOngoingAlert, PauseStartAlert } from './pause-alerts';
import { RatingRewardAlert } from './rating-reward-alert';
import { ShadowBan } from './shadow-ban';
import type { PopupProps } from './types';
import { WarningAlert } from './warning-alert';

/** What the app shows for each name that the server gives a popup. */
export const popups = {
  booking_allocation: WarningAlert,
  booking_start_checklist: WarningAlert,
  booking_end_checklist: WarningAlert,
  rating_penalty: CommonPopup,
  upload_car_image: CommonPopup,
  add_car_info: CommonPopup,
  device_fitment_enable: CommonPopup,
  add_rc_details: CommonPopup,
  update_invalid_email: CommonPopup,
  rating_reward: RatingRewardAlert,
  payout_celebration: CongratsAlert,
  pause_start: PauseStartAlert,
  pause_ongoing: PauseOngoingAlert,
  host_booking_denial: HostDenialSurvey,
  jit_booking_allocation: JitBookingAllocation,
  damage_reported: DamageCreatePause,
  app_rating: AppRatingPopup,
  shadow_ban: ShadowBan,
} satisfies Record<PopupName, ComponentType<PopupProps>>;

/** These stay when the host goes on to another screen: they end by themselves. */
export const staying: readonly PopupName[] = ['rating_reward', 'payout_celebration', 'app_rating'];
