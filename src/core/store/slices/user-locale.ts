import type { ApiError } from '@/core/api/types';
import type { CountryCities, ServerLocale } from '@/core/locale/types';

import { idle, resourceTransitions, type ResourceStatus } from '../resource';
import { FORGET_HOST, sliceReducer } from '../slice';

export interface UserLocaleState extends ResourceStatus {
  /** The server's answer for the signed-in host or, before sign-in, the city chosen here. */
  userSelectedLocale: ServerLocale;
  /** The countries and their cities, which load beside the host's locale. */
  countries: CountryCities;
  isFetchingCities: boolean;
  citiesFetch: Promise<any> | null;
  citiesError: ApiError | null;
}

export const userLocaleReducer = sliceReducer<UserLocaleState>(
  {
    userSelectedLocale: {},
    ...idle,
    countries: {},
    isFetchingCities: false,
    citiesFetch: null,
    citiesError: null,
  },
  {
    ...resourceTransitions<UserLocaleState>({
      type: 'USER_SELECTED_LOCALE',
      receive: (_, { info }) => ({ userSelectedLocale: info }),
    }),
    ...resourceTransitions<UserLocaleState>({
      type: {
        request: 'COUNTRY_CITIES_REQUEST',
        receive: 'COUNTRY_CITIES',
        error: 'COUNTRY_CITIES_ERROR',
      },
      names: () => ({
        isFetching: 'isFetchingCities',
        fetch: 'citiesFetch',
        error: 'citiesError',
      }),
      receive: (_, { payload }) => ({ countries: payload }),
    }),
    SET_CITY_LOCALLY: (_, { payload }) => ({ userSelectedLocale: payload, ...idle }),
    // a city that was chosen before sign-in belongs to whoever holds the phone
    [FORGET_HOST]: ({ userSelectedLocale }) => ({
      userSelectedLocale: userSelectedLocale.APP_CITY ? userSelectedLocale : {},
      ...idle,
    }),
  },
);
