/*
 * Keeps the state of the add-car wizard: the position, the form from the server and whether
 * loading it failed. The route's parameters give the first values, one effect at mount asks for
 * what is lacking, and the answers land in the state that the screen draws.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useLogOut } from '@/components/log-out/use-log-out';
import { screen, track } from '@/core/analytics/analytics';
import { failureText } from '@/core/api/response';
import type { ApiError } from '@/core/api/types';
import {
  type CarForm,
  GetCarForm,
  GetExpCarForm,
  PostCarData,
} from '@/core/car-onboarding/car-onboarding-api';
import { useAppSelector } from '@/core/store/hooks';
import { useAppNavigation, useRouteParams } from '@/navigation/routes/use-app-navigation';
import { alerts } from '@/platform/alerts';
import { app } from '@/platform/app';
import { translate } from '@/translations/translate';

function showFailure(failure: ApiError) {
  alerts.show({
    title: translate('common', 'oops'),
    message: failureText(failure),
    buttons: [{ text: translate('common', 'ok') }],
    dismissable: false,
  });
}

export function useFirstCar() {
  const {
    initialIndex = 0,
    isExperiment = false,
    res,
    ...params
  } = useRouteParams('AddCarDetails');
  // The route is read for this only at the first render: later parameters don't move the wizard,
  // which is why goBack sets the position itself.
  const [position, setPosition] = useState(initialIndex);
  const [form, setForm] = useState(res as CarForm | undefined);
  const [failed, setFailed] = useState(false);
  const { email, user_id } = useAppSelector(({ User }) => User.info);
  const { navigate } = useAppNavigation();
  const navigation = useNavigation();
  const askToLogOut = useLogOut();

  // An answer without a form leaves the one already held in place.
  const hold = (answer?: CarForm) => answer && setForm(answer);

  function load() {
    const request = isExperiment ? GetExpCarForm() : GetCarForm({ stage: 'onboarding' });
    request.then(
      ({ data }) => hold(data),
      (failure) => {
        showFailure(failure);
        setFailed(true);
      },
    );
  }

  const begin = useEffectEvent(() => {
    void screen(`onboarding_form_${position + 1}`, { activity: 'screenload' });
    // Outside the experiment only position 1 fetches. Position 0 asks for the phone number, and
    // position 2 relies on the form that came along in the route.
    if (isExperiment || position === 1) load();
    // Sent beside the load, not after it. Its failure stays silent, so only load can bring up the
    // alert and the retry.
    if (params.carLicense && !isExperiment) {
      const plate = { alliance_pelio_lead_id: null, car_license: params.carLicense };
      PostCarData({}, plate).then(
        ({ data }) => hold(data?.form),
        () => {},
      );
    }
  });
  useEffect(() => begin(), []);

  return {
    ...params,
    position,
    isExperiment,
    form,
    retry: failed
      ? () => {
          // Cleared first, so that the button is gone while the new request runs.
          setFailed(false);
          load();
        }
      : undefined,
    async goBack() {
      const link = await app.launchLink();
      // Position 0, or an app launched by a car-license link, leaves the wizard altogether;
      // position 2 goes to the form's first page, and position 1 asks about logging out.
      if (position === 0 || link?.includes('car-license')) {
        navigation.dispatch(StackActions.popToTop());
      } else if (position === 2) {
        setPosition(1);
        navigate('AddCarDetails', { formNo: 1, res: form, isMulticar: false });
      } else {
        askToLogOut('', () => void track('logout', { email, user_id }));
      }
    },
  };
}
