import { sameId, type Id } from '@/core/api/read';
import { showFailure } from '@/core/api/show-failure';
import type { ApiError } from '@/core/api/types';
import { appActions } from '@/core/app/app-actions';
import { GetBaselineProfile } from '@/core/car-onboarding/baseline-profile-api';
import type { AppThunk } from '@/core/store/store';
import { navigationRef, navigationService } from '@/navigation/routes/navigation-service';

/**
 * Selects a car, and leads on when its baseline profile asks for it. An answer that comes after the
 * host has picked another car moves nobody.
 */
export const pickCar =
  (carId: Id, close: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(appActions.selectCar(carId));
    const check = GetBaselineProfile(carId);
    close();
    const isStillSelected = () => sameId(getState().App.carId, carId);
    try {
      const answer = await check;
      if (!isStillSelected()) return;
      if (!answer?.data?.is_baseline_complete) {
        navigationService.navigate('AppStack', { screen: 'BaselineProfileStack' });
      } else if (navigationRef.getCurrentRoute()?.name === 'BaselineProfile') {
        dispatch({ type: 'REDIRECT_SCREEN', screenName: '' });
        navigationService.navigate('AppStack', { screen: 'HomeScreen' });
      }
    } catch (failure) {
      if (isStillSelected()) showFailure(failure as ApiError | undefined);
    }
  };
