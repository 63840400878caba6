import type { Dispatch } from 'react';

import { track, trackCT } from '@/core/analytics/analytics';
import { appActions } from '@/core/app/app-actions';
import { CreateQelV2, type Enrolment } from '@/core/car-onboarding/car-onboarding-api';
import { carActions } from '@/core/cars/car-actions';
import type { HostCar } from '@/core/cars/types';
import { setDeviceInfo } from '@/core/notifications/device-registration';
import type { AuthAction } from '@/core/session/auth-context';
import { setLoginSession } from '@/core/session/login-session';
import { GetVlAuthToken } from '@/core/session/token';
import { keyValueStore } from '@/core/storage/key-value-store';
import type { AppThunk } from '@/core/store/store';
import type { HostUser } from '@/core/user/types';

import { showRefusal } from './show-refusal';

export interface SignInEnding {
  authDispatch: Dispatch<AuthAction>;
  /** Who has signed in, or the running call that does it. Either leaves the session stored. */
  user: HostUser | Promise<HostUser>;
  /** What he signed in with. */
  by?: 'phone' | 'email' | 'facebook' | 'google' | 'apple';
  newUser?: boolean;
  /** He has described his first car before he signed in: it now gets its enrolment. */
  isExperiment?: boolean;
}

/** A failed enrolment holds nobody back. */
async function enrolFirstCar({ phone, email }: HostUser): Promise<Enrolment | undefined> {
  await keyValueStore.remove('is_experiment_form_submitted');
  return CreateQelV2({ phone, email }).catch(() => undefined);
}

const chooseCar =
  (cars: HostCar[], enrolment: Enrolment | undefined): AppThunk =>
  (dispatch) => {
    let [car] = cars as (HostCar | undefined)[];
    if (enrolment?.status === 1) {
      car = cars.find(({ license }) => license === enrolment.data?.details?.car_license);
    } else if (enrolment) {
      dispatch(appActions.setExperimentCar(enrolment));
    }
    dispatch(appActions.selectCar(car?.id));
  };

/**
 * The one end of every way to sign in: gets the host's cars and hands over to the signed-in app. It
 * tells the host when that fails, and answers whether it went well; it can be repeated.
 */
export const completeSignIn =
  ({
    authDispatch,
    user,
    by = 'phone',
    newUser,
    isExperiment,
  }: SignInEnding): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const what = newUser ? 'signup' : 'login';
    try {
      const host = await user;
      const token = await GetVlAuthToken();
      if (!token) {
        void track('link_clicked', { activity: `${what}_fail_${by}` });
        throw {};
      }
      void setDeviceInfo(token);
      const enrolment = isExperiment ? await enrolFirstCar(host) : undefined;
      const { cars } = await dispatch(carActions.fetchIfNeeded());
      await setLoginSession();
      dispatch(chooseCar(cars ?? [], enrolment));

      void track('link_clicked', { activity: `${what}_success_${by}` });
      void trackCT('link_clicked', {
        'Event Screen': by === 'phone' ? 'OTP_screen' : 'login_screen',
        category_id: 'success',
        activity: 'click',
        values: what,
      });
      authDispatch({ type: 'LOGIN' });
      return true;
    } catch (failure) {
      showRefusal(failure, 'Login failed');
      return false;
    }
  };
