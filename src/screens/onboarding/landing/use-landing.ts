/*
 * Fetches the landing page and the calculator data for the visitor's city, language and country,
 * and returns both to the screen. It also asks for the list of cities on mount and reports a load
 * once there is page data.
 */
import { useEffect, useEffectEvent } from 'react';

import { getLangCodeFromLocale } from '@/core/locale/language';
import { userLocaleActions } from '@/core/locale/user-locale-actions';
import { onboardingApi } from '@/core/onboarding/onboarding-api';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFetched } from '@/core/utils/use-fetched';

import { useLandingEvents } from './use-landing-events';

export function useLanding() {
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ Locale }) => getLangCodeFromLocale(Locale.locale));
  const { APP_CITY, APP_CITY_SELECTED_LOCALLY, APP_COUNTRY } = useAppSelector(
    ({ UserLocale }) => UserLocale.userSelectedLocale,
  );
  const where = [APP_CITY?.toLowerCase(), language, APP_COUNTRY?.toLowerCase()] as const;
  // One text for the three parts: "pune", "en" and "india" give "pune,en,india", and a missing
  // city gives ",en,india".
  const visitor = where.join();
  const knowsCity = Boolean(APP_CITY || APP_CITY_SELECTED_LOCALLY);

  // The page gets its key once a city is known or chosen locally; the calculator data below gets
  // one without either.
  const page = useFetched(
    () => onboardingApi.GetNewLandingPage(...where),
    knowsCity ? visitor : undefined,
  );
  const cars = useFetched(() => onboardingApi.GetNewCalculatorData(...where), visitor);

  useEffect(() => {
    // the list of cities, for whoever wants to choose another one; the sheet asks again if need be
    dispatch(userLocaleActions.getCountryCities()).catch(() => {});
  }, [dispatch]);

  const { loaded } = useLandingEvents();
  const reportLoad = useEffectEvent(loaded);
  useEffect(() => {
    if (page.data) reportLoad();
  }, [page.data]);

  return { page, cars };
}
