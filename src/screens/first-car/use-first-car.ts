import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useLogOut } from '@/components/log-out/use-log-out';
import { screen, track } from '@/core/analytics/analytics';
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

function showFailure({ message }: ApiError) {
  alerts.show({
    title: translate('common', 'oops'),
    message,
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
  const [position, setPosition] = useState(initialIndex);
  const [form, setForm] = useState(res as CarForm | undefined);
  const { email, user_id } = useAppSelector(({ User }) => User.info);
  const { navigate } = useAppNavigation();
  const navigation = useNavigation();
  const askToLogOut = useLogOut();

  const load = useEffectEvent(() => {
    void screen(`onboarding_form_${position + 1}`, { activity: 'screenload' });
    const hold = (answer?: CarForm) => answer && setForm(answer);
    if (isExperiment) {
      GetExpCarForm().then(({ data }) => hold(data), showFailure);
      return;
    }
    if (position === 1) {
      GetCarForm({ stage: 'onboarding' }).then(({ data }) => hold(data), showFailure);
    }
    if (params.carLicense) {
      const plate = { alliance_pelio_lead_id: null, car_license: params.carLicense };
      PostCarData({}, plate).then(
        ({ data }) => hold(data?.form),
        () => {},
      );
    }
  });
  useEffect(() => load(), []);

  return {
    ...params,
    position,
    isExperiment,
    form,
    async goBack() {
      const link = await app.launchLink();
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
