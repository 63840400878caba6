/*
 * Turns the buttons of a popup into store actions, analytics events and navigation. A press first
 * dispatches an action, and the result of that dispatch tells whether the popup was left just now;
 * only then do the event and the change of screen follow. The type of the popup's `cta.action`
 * decides whether the server is told and which screen opens.
 */
import { track } from '@/core/analytics/analytics';
import type { HomeAlertPopup } from '@/core/home/alert-types';
import { AcknowledgeHomeAlertPopup, setNextAlertToShow } from '@/core/home/home-actions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  appPageToScreenName,
  handleNavigationChange,
  type NavigateAnywhere,
} from '@/navigation/routes/page-codes';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

import type { PopupProps } from './types';

/** The checklist after a trip has the code 35, the one before it every other. */
const checklistOf = (code: string, { metadata }: HomeAlertPopup) => {
  // The screen gets the same key under three names, so a change here reaches all of them.
  const booking = metadata.booking_confirmation_key;
  return {
    listing_id: booking,
    bookingDetailsBookingId: booking,
    booking_id: booking,
    checklistable_type: 'booking',
    carLicense: metadata.car_license,
    checklist_type: code === '35' ? '12' : '16',
    isDelivery: metadata.is_delivery,
  };
};

/**
 * A code without a screen name opens nothing, and no error is raised.
 */
function openScreen(navigate: NavigateAnywhere, code: string, popup: HomeAlertPopup) {
  const { car_id } = popup.metadata;
  const name = appPageToScreenName(code);
  if (name === 'ChecklistScreen') navigate(name, { checklistParams: checklistOf(code, popup) });
  else if (name === 'AccountDetailsScreen') navigate(name, { carId: car_id, car_id });
  else if (name) navigate(name, { carId: car_id, car_id, entryPoint: 'homepage_alert' });
}

type Actions = Pick<
  PopupProps,
  'isBusy' | 'handleActionClick' | 'handleCloseClick' | 'handleAckAndCloseClick'
>;

/** What the controls of a popup do. A popup is left once, however often they are pressed. */
export function usePopupActions(popup: HomeAlertPopup): Actions {
  const dispatch = useAppDispatch();
  const navigate = useAppNavigation().navigate as NavigateAnywhere;
  const carId = useAppSelector(({ App }) => App.carId);
  // Stays true as long as the store lists this popup's key as acknowledged.
  const isBusy = useAppSelector(({ Home }) => Home.acknowledgedPopups.includes(popup.key));

  const { popup_name, metadata, cta } = popup;
  const report = (what: 'action' | 'close', more?: object) =>
    track('link_clicked', { activity: `homepage_alert_${popup_name}_${what}`, ...more });

  return {
    isBusy,
    // With the type "api_call" the server is told and no screen opens; "deeplink" opens a screen
    // without telling it; "api_call_deeplink" does both. A popup with no action just makes way for
    // the next.
    handleActionClick(body) {
      const { type, url = '' } = cta?.action ?? {};
      const tellsServer = type === 'api_call' || type === 'api_call_deeplink';
      const isLeft = dispatch(
        tellsServer ? AcknowledgeHomeAlertPopup(popup, body) : setNextAlertToShow(popup),
      );
      // Stops a repeated press from reporting and navigating a second time.
      if (!isLeft) return;
      report('action', { car_id: carId ?? '' });
      if (type === 'deeplink') openScreen(navigate, url, popup);
      if (type === 'api_call_deeplink') {
        const { car_id, booking_id, app_page } = metadata;
        // The spread comes first, so `carId` and `bookingId` are taken from `car_id` and
        // `booking_id` even if the metadata has such keys itself.
        const params = { ...metadata, carId: car_id, bookingId: booking_id };
        handleNavigationChange(navigate, app_page, params);
      }
    },
    handleCloseClick() {
      if (dispatch(setNextAlertToShow(popup))) report('close');
    },
    handleAckAndCloseClick(body) {
      // Sends no event of its own; a popup that wants one reports it before calling, as
      // `ShadowBan` does.
      dispatch(AcknowledgeHomeAlertPopup(popup, body));
    },
  };
}
