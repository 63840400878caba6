/*
 * Builds the store actions for the host's locale: two that fetch from the server, made by the same
 * helper from an API call and the actions for its start, answer and failure, and a plain one that
 * sets a city without a request. The fetching ones read their progress from the UserLocale slice.
 */
import { resourceActions } from '@/core/store/resource';
import type { AppAction } from '@/core/store/slice';

import type { ServerLocale } from './types';
import { userLocaleApi } from './user-locale-api';

const serverLocale = resourceActions({
  call: userLocaleApi.FetchUserSelectedLocale,
  request: (fetch) => ({ type: 'USER_SELECTED_LOCALE_REQUEST', fetch }),
  receive: (info) => (dispatch) => {
    // One answer goes out twice, here under info and then under payload, because the two actions
    // name their content differently.
    dispatch({ type: 'USER_SELECTED_LOCALE_RECEIVE', info });
    dispatch({ type: 'CHANGE_APP_LOCALE', payload: info });
  },
  error: (error) => ({ type: 'USER_SELECTED_LOCALE_ERROR', error }),
  status: ({ UserLocale }) => UserLocale,
});

const cities = resourceActions({
  call: userLocaleApi.GetCountryCities,
  request: (fetch) => ({ type: 'COUNTRY_CITIES_REQUEST', fetch }),
  receive: (payload) => ({ type: 'COUNTRY_CITIES', payload }),
  error: (error) => ({ type: 'COUNTRY_CITIES_ERROR', error }),
  // The cities have a fetch record of their own, so a running locale request isn't taken for
  // theirs.
  status: ({ UserLocale }) => ({ fetch: UserLocale.citiesFetch }),
});

export const userLocaleActions = {
  fetchIfNeeded: serverLocale.fetchIfNeeded,
  getCountryCities: cities.fetch,

  /** The city chosen before sign-in, by its link name. */
  setCityLocally: (
    APP_CITY: string,
    APP_CITY_SELECTED_LOCALLY: boolean,
    APP_COUNTRY = 'India',
    more?: Pick<ServerLocale, 'APP_CITY_NAME' | 'APP_CITY_PICKED'>,
  ): AppAction => ({
    type: 'SET_CITY_LOCALLY',
    payload: { APP_CITY, APP_CITY_SELECTED_LOCALLY, APP_COUNTRY, ...more },
  }),
};
