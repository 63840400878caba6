import { sameId, type Id } from '@/core/api/read';
import type { HomeState } from '@/core/store/slices/home';
import type { AppThunk } from '@/core/store/store';
import { followHostOf } from '@/core/user/same-host';
import { crashLog } from '@/platform/crash-log';

import type { HomeAlertPopup } from './alert-types';
import {
  AcknowledgeHomeAlertPopups,
  FetchFeedbacksToShow,
  GetSupportNumber,
  SetPrimaryNumberAsSupportNumber,
} from './home-api';

// Alert popups. Both ways of leaving one give false when it is being left already, so that a second
// press does nothing more.

const isLeft = ({ passedPopups, acknowledgedPopups }: HomeState, { key }: HomeAlertPopup) =>
  passedPopups.includes(key) || acknowledgedPopups.includes(key);

const nextAlert = ({ key }: HomeAlertPopup) => ({ type: 'SET_NEXT_ALERT_TO_SHOW', key });

/** Leaves a popup at once. */
export const setNextAlertToShow =
  (popup: HomeAlertPopup): AppThunk<boolean> =>
  (dispatch, getState) => {
    if (isLeft(getState().Home, popup)) return false;
    dispatch(nextAlert(popup));
    return true;
  };

/** Tells the server that a popup was handled, and leaves it when that has come to an end. */
export const AcknowledgeHomeAlertPopup =
  (popup: HomeAlertPopup, body?: object): AppThunk<boolean> =>
  (dispatch, getState) => {
    if (isLeft(getState().Home, popup)) return false;
    dispatch({ type: 'ACKNOWLEDGE_ALERT', key: popup.key });
    const acknowledge = async () => {
      const { type, url, method } = popup.cta?.action ?? {};
      // a "deeplink" names a screen, not a path of the server
      if (url && type !== 'deeplink') await AcknowledgeHomeAlertPopups(url, method, body);
    };
    acknowledge()
      .catch((failure) => crashLog.log(`alert popup not acknowledged: ${failure?.message}`))
      .finally(() => dispatch(nextAlert(popup)));
    return true;
  };

// Pending feedbacks

export const fetchAndSaveFeedbacksToShow =
  (carId?: Id | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { pending_feedbacks } = await FetchFeedbacksToShow(carId);
    if (!pending_feedbacks || !sameId(carId, getState().App.carId)) return;
    dispatch({ type: 'SAVE_FEEDBACKS_TO_SHOW', info: pending_feedbacks, carId });
  };

/** The feedback at hand has been opened. */
export const showNextFeedback = () => ({ type: 'SET_NEXT_FEEDBACK_TO_SHOW' });

// The number under which guests reach the host

export const getSupportPhoneNumber = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isStillHere = followHostOf(getState);
  const { support_phone = '' } = await GetSupportNumber().catch(() => ({ support_phone: '' }));
  if (!isStillHere()) return;
  dispatch({ type: 'SET_SUPPORT_PHONE_NUMBER', supportNumber: support_phone });
};

/** The server takes the host's registered number: the given one is what the app keeps of it. */
export const setPrimaryNumberAsSupportNumber =
  (supportNumber: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await SetPrimaryNumberAsSupportNumber();
    dispatch({ type: 'SET_SUPPORT_PHONE_NUMBER', supportNumber });
  };

export const showSupportNumberAlert = (result: { isSuccess: boolean; isPrimary: boolean }) => ({
  type: 'SHOW_SUPPORT_NUMBER_ALERT',
  ...result,
});

export const hideSupportNumberAlert = () => ({ type: 'HIDE_SUPPORT_NUMBER_ALERT' });

/** Offers to register a number, unless there is one. */
export const showSupportNumberPopup = (): AppThunk => (dispatch, getState) => {
  if (getState().Home.supportNumber) return;
  dispatch({ type: 'SHOW_HIDE_SUPPORT_NUMBER_POPUP', show: true });
};

export const hideSupportNumberPopup = () => ({
  type: 'SHOW_HIDE_SUPPORT_NUMBER_POPUP',
  show: false,
});

export const hideTopInfoBannerAction = () => ({ type: 'HIDE_TOP_INFO_BANNER' });
