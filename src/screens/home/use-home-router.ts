/*
 * Binds the app's general navigation helpers to this screen, giving them `navigate`, the add
 * button's handler and a way to open feedback forms. Sections, pushes and links thus end up in the
 * same helpers. Selecting a car is the exception, as it changes the store and not the screen.
 */
import type { Id } from '@/core/api/read';
import { sameId } from '@/core/api/read';
import { appActions } from '@/core/app/app-actions';
import { useAppDispatch } from '@/core/store/hooks';
import type { AppThunk } from '@/core/store/store';
import { handleLinks, type Feedback } from '@/navigation/routes/handle-links';
import {
  handleHomeNavigationChange,
  type HomeRouteRequest,
} from '@/navigation/routes/home-page-codes';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

/** A car that the host doesn't have, or that is selected already, changes nothing. */
const selectOwnCar =
  (carId?: Id): AppThunk =>
  (dispatch, getState) => {
    // Read when the thunk is dispatched, so the check uses the current cars and selection and not
    // those of the last render.
    const { App, Car } = getState();
    const isHis = Car.items.some(({ id }) => sameId(id, carId));
    if (isHis && !sameId(carId, App.carId)) dispatch(appActions.selectCar(carId));
  };

/** Where the home screen's sections, and the pushes and links that reach it, lead. */
export function useHomeRouter(handleFabActionNew: () => unknown) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();

  // `nps_survey` has a form of its own; any other touch point opens the general one. Missing ids
  // are passed on as empty strings, not as undefined.
  const feedBackNavigator = ({ touchPoint, bookingId = '', param2 = '' }: Feedback) =>
    navigate(touchPoint === 'nps_survey' ? 'NpsFeedback' : 'Feedback', {
      touchPoint,
      bookingId,
      param2,
    });
  return {
    handleHomeNavigationChange(request: HomeRouteRequest) {
      void handleHomeNavigationChange(request, { navigate, handleFabActionNew, feedBackNavigator });
    },
    // Returns nothing, so callers can't wait for it; the thunk itself runs synchronously.
    handleNotificationSelectedCar: (carId?: Id) => void dispatch(selectOwnCar(carId)),
    handleLinks: (path: string, params: Record<string, any>) =>
      handleLinks(path, params, navigate, feedBackNavigator),
  };
}
