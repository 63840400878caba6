import { sameId } from '@/core/api/read';
import { ownershipConfig } from '@/core/config/tenant-settings';
import type { OwnershipType } from '@/core/config/types';
import { selectHostCountry } from '@/core/countries/host-country';
import { nextAlertPopup, nextFeedback } from '@/core/store/slices/home';
import type { RootState } from '@/core/store/store';

import type { HomeAlert } from './alert-types';

/** Whether the host's programme and country have the newer bookings and earnings screens. */
export function showsNewScreen(state: RootState): boolean {
  const programme = (state.Home.configInfo.ownership_type ?? 'whiteboard') as OwnershipType;
  return ownershipConfig[programme]?.showNewScreen?.[selectHostCountry(state)] ?? false;
}

type CarPart =
  | 'banner'
  | 'oneClickListing'
  | 'oneClickListingExtension'
  | 'homeActionCards'
  | 'homeSections'
  | 'nudges';

const nothing = {};

/** What the dashboard holds of the selected car: nothing while that is another car's. */
export const carPart =
  <Name extends CarPart>(name: Name) =>
  ({ App, Home }: RootState): RootState['Home'][`${Name}Info`] =>
    sameId(Home[`${name}CarId`], App.carId) ? Home[`${name}Info`] : nothing;

/**
 * True until the selected car's own answer is there or has failed, and again at each refresh. The
 * older layout never asks for the sections.
 */
export const isCarPartLoading =
  (name: CarPart) =>
  ({ App, Home }: RootState): boolean => {
    if (name === 'homeSections' && !Home.configInfo.new_landing_page_enabled) return false;
    return !sameId(Home[`${name}CarId`], App.carId) || Boolean(Home[`${name}Fetching`]);
  };

/** The card of one kind among the home alerts: of several, the last. */
export const alertOf =
  <Code extends HomeAlert['app_page']>(code: Code) =>
  ({ Home }: RootState) =>
    Home.alertItems.findLast(
      (alert): alert is Extract<HomeAlert, { app_page: Code }> => alert.app_page === code,
    );

/** The popup to show. Nudges and feedbacks wait until there is none. */
export const alertPopup = ({ Home }: RootState) => nextAlertPopup(Home);

/** The feedback of the selected car to open next. */
export const pendingFeedback = ({ App, Home }: RootState) =>
  sameId(Home.feedbacksCarId, App.carId) ? nextFeedback(Home) : undefined;
