import { useEffect, useEffectEvent } from 'react';

import { GetAddress } from '@/core/geo/geo-api';
import { locateOnce } from '@/core/geo/locate-once';
import { userLocaleActions } from '@/core/locale/user-locale-actions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { AppThunk, RootState } from '@/core/store/store';

const USUAL_CITY = 'Bangalore';

/** The first entries of an address are the house and the street. */
const CITY_ENTRY = 2;

/** As long as a position may take: the page doesn't wait for an answer to the system's question. */
const PATIENCE = 2000;

export interface City {
  name: string;
  city_link_name: string;
}

const { setCityLocally } = userLocaleActions;

/** The visitor has picked his city, or his position has told it. The usual one may still give way. */
export function isCitySettled({ UserLocale }: RootState) {
  const { APP_CITY, APP_CITY_SELECTED_LOCALLY, APP_CITY_PICKED } = UserLocale.userSelectedLocale;
  return Boolean(APP_CITY && (APP_CITY_PICKED || !APP_CITY_SELECTED_LOCALLY));
}

/** Finds out where the visitor is. `isHere` tells whether he still is one. */
const locateCity =
  (isHere: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isOpen = () => isHere() && !isCitySettled(getState());
    const takeUsualCity = () => {
      if (isOpen()) dispatch(setCityLocally(USUAL_CITY, true));
    };
    const late = setTimeout(takeUsualCity, PATIENCE);
    try {
      const position = await locateOnce({ onFailure: takeUsualCity });
      if (!position) return;
      const { city, country } = (await GetAddress(position))[CITY_ENTRY] ?? {};
      if (!city) throw new Error('An address without a city');
      if (!isOpen()) return;
      const stored = city.toLowerCase() === 'bengaluru' ? 'Bangalore' : city;
      dispatch(setCityLocally(stored, false, country, { APP_CITY_NAME: city }));
    } catch {
      // he asked for nothing, and can pick his city in the header: no alert
      takeUsualCity();
    } finally {
      clearTimeout(late);
    }
  };

/**
 * The city that visitors see the offer for: where they are, the usual one while and when that can't
 * be told, or the one that they pick, which stays whatever is found out later.
 */
export function useVisitorCity() {
  const dispatch = useAppDispatch();
  const { APP_CITY = '', APP_CITY_NAME = APP_CITY } = useAppSelector(
    ({ UserLocale }) => UserLocale.userSelectedLocale,
  );
  const isKnown = useAppSelector(isCitySettled);

  const locate = useEffectEvent(() => {
    let isHere = true;
    if (!isKnown) void dispatch(locateCity(() => isHere));
    return () => {
      isHere = false;
    };
  });
  useEffect(() => locate(), []);

  return {
    cityName: APP_CITY_NAME,
    pickCity({ name, city_link_name }: City, country: string) {
      const picked = { APP_CITY_NAME: name, APP_CITY_PICKED: true };
      dispatch(setCityLocally(city_link_name, true, country, picked));
    },
  };
}
