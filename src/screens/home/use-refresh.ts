import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { sameId } from '@/core/api/read';
import { continueHomeRefresh } from '@/core/home/refresh-home';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { AppThunk } from '@/core/store/store';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';

import { useWebLinksAlert } from './use-web-links-alert';

/** Refreshes for the car that is selected, and once more when that was changed in the meantime. */
const refreshForCar =
  (isWanted: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { carId } = getState().App;
    const isComplete = await dispatch(continueHomeRefresh()).catch(() => false);
    const isStillSelected = sameId(carId, getState().App.carId);
    return isStillSelected || !isWanted() ? isComplete : dispatch(refreshForCar(isWanted));
  };

/**
 * Loads the dashboard each time the home screen gets the focus, when another car is selected on it, and
 * when the host asks for it. One refresh runs at a time. `shareCar` follows when the host has come here
 * with a new car.
 */
export function useRefresh(shareCar: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { action } = useRouteParams('HomeScreen');
  const carId = useAppSelector(({ App }) => App.carId);
  const showWebLinksAlert = useWebLinksAlert();
  const [isRefreshing, setRefreshing] = useState(isFocused);

  // set while drawing, so that nothing that waits for the end of a refresh is drawn before it begins
  const [last, setLast] = useState({ isFocused, carId });
  if (last.isFocused !== isFocused || last.carId !== carId) {
    setLast({ isFocused, carId });
    if (isFocused) setRefreshing(true);
  }

  const hasFocus = useEffectEvent(() => isFocused);
  const end = useEffectEvent((isComplete: boolean) => {
    setRefreshing(false);
    if (isComplete) void showWebLinksAlert();
    if (action !== 'create_listing') return;
    navigation.setParams({ action: undefined } as object);
    shareCar();
  });
  useEffect(() => {
    if (!isRefreshing) return;
    let isShown = true;
    void dispatch(refreshForCar(() => isShown && hasFocus())).then(
      (isComplete) => isShown && end(isComplete),
    );
    return () => {
      isShown = false;
    };
  }, [isRefreshing, dispatch]);

  return { isRefreshing, refresh: () => setRefreshing(true) };
}
