/*
 * Holds the actions for what concerns the whole app: the selected car, the phone countries, the
 * carousel, the minimum version and the experiment switches. Requests go out through `ask`, and
 * their results reach the App slice as dispatched actions. A failed request ends here, in an error
 * action or a log, so callers need no catch of their own. The selected car is written to storage
 * as well as to the state.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { sameId, type Id } from '@/core/api/read';
import { send } from '@/core/api/send';
import type { ApiResponse } from '@/core/api/types';
import { keyValueStore } from '@/core/storage/key-value-store';
import { resourceActions } from '@/core/store/resource';
import type { AppAction } from '@/core/store/slice';
import { initialApp } from '@/core/store/slices/app';
import type { AppThunk } from '@/core/store/store';
import { crashLog } from '@/platform/crash-log';

import { phoneLocales, slides, type PhoneLocale } from './types';

/** The start-up calls need no session, and take a body for what it holds, whatever its status. */
const ask = (url: string, params = true) =>
  send({ url, params, headers: 'none', token: 'none', accept: 'unchecked' });

async function callForList(url: string, field: string, params = true): Promise<unknown[]> {
  const answer = await ask(url, params);
  // Since `ask` lets error bodies through, the list itself is the sign of success. Throwing the
  // answer hands the server's words to the error action.
  if (!Array.isArray(answer[field])) throw answer;
  return answer[field];
}

const phoneCountries = resourceActions({
  call: async () =>
    phoneLocales(await callForList(apiEndpoints.PRELOGIN_LOCALES, 'phone_countries')),
  request: (fetch) => ({ type: 'PRELOGIN_LOCALE_REQUEST', fetch }),
  receive: (payload) => ({ type: 'GET_PRE_LOGIN_LOCALES', payload }),
  error: (payload) => ({ type: 'PRELOGIN_LOCALE_ERROR', payload }),
  // This tells `fetchIfNeeded` of a request already under way, so that two screens asking at once
  // share it.
  status: ({ App: { phoneLocalesFetch } }) => ({
    isFetching: Boolean(phoneLocalesFetch),
    fetch: phoneLocalesFetch,
  }),
});

const redirect = (screenName: string): AppAction => ({ type: 'REDIRECT_SCREEN', screenName });

export const appActions = {
  /** Makes one car the selected car of the whole app; without an id, none. */
  selectCar:
    (carId: Id | null | undefined): AppThunk<AppAction> =>
    (dispatch, getState) => {
      // The empty values are named one by one because a plain falsy test would also take the id 0
      // for none.
      if (carId === undefined || carId === null || carId === '') {
        void keyValueStore.multiRemove(['CAR_ID', 'QEL_ID']);
        return dispatch({ type: 'SELECT_CAR', carId: null, qelId: '' });
      }
      const car = getState().Car.items.find(({ id }) => sameId(id, carId));
      // A car that isn't in the loaded list is still selected, with an empty `qelId`.
      const qelId = car?.qel?.id ?? '';
      void keyValueStore.set('CAR_ID', String(carId));
      // Written even when empty, so that the id of the car before doesn't stay in storage beside
      // the new CAR_ID. Neither write is awaited: the state changes at once.
      void keyValueStore.set('QEL_ID', String(qelId));
      return dispatch({ type: 'SELECT_CAR', carId, qelId });
    },

  /** Asks until the server's list is there: at the start, and when a login screen opens. */
  fetchPhoneLocales: (): AppThunk => (dispatch, getState) => {
    // Compares by identity, not length: the initial list already has an entry, so only another
    // array shows that the server's list has come.
    if (getState().App.phoneLocales !== initialApp.phoneLocales) return;
    // The failure is already in the state through PRELOGIN_LOCALE_ERROR; the empty catch only
    // prevents an unhandled rejection.
    dispatch(phoneCountries.fetchIfNeeded()).catch(() => {});
  },

  fetchOnboardingCarouselData: (): AppThunk => (dispatch) => {
    // The address has its own query, hence no `PARAMS`. With both handlers in one `then`, an error
    // thrown while the data is dispatched isn't reported as a failed request.
    callForList(apiEndpoints.ONBOARDING_CAROUSEL_DATA, 'data', false).then(
      (data) => dispatch({ type: 'GET_ONBOARDING_CAROUSEL_DATA', payload: slides(data) }),
      (payload) => dispatch({ type: 'GET_ONBOARDING_CAROUSEL_DATA_ERROR', payload }),
    );
  },

  checkForceUpdate: (): AppThunk<Promise<void>> => async (dispatch) => {
    try {
      const payload = await ask(apiEndpoints.CHECK_FORCE_UPDATE);
      // An answer without a version leaves the known one in place.
      if (payload.minimum_supported_version) dispatch({ type: 'FORCE_UPDATE_CONFIG', payload });
    } catch (failure) {
      crashLog.log(`error in check force update = ${failure}`);
    }
  },

  /** Resolves with the whole answer, or with nothing when there was none. */
  checkABTest: (): AppThunk<Promise<ApiResponse | undefined>> => async (dispatch) => {
    try {
      const answer = await ask(apiEndpoints.AB_TEST);
      // The reducer gets only the switches, which may be undefined, while the caller gets the
      // whole answer.
      dispatch({ type: 'FETCH_AB_TEST', payload: answer.options });
      return answer;
    } catch (failure) {
      if (__DEV__) console.debug('error in A/B test', failure);
      return undefined;
    }
  },

  selectPhoneLocales: (payload: PhoneLocale): AppAction => ({
    type: 'SELECTED_PHONE_LOCALE',
    payload,
  }),
  checkAppVersion: (payload: { cpVersion?: string; cpLabel?: string }): AppAction => ({
    type: 'APP_VERSION_CHECK',
    payload,
  }),
  setExperimentCar: (experimentCar: Record<string, any>): AppAction => ({
    type: 'SET_EXPERIMENT_CAR',
    experimentCar,
  }),
  resetAppInitRoute: () => redirect(''),
  resetApp: (): AppAction => ({ type: 'RESET_APP' }),
};
