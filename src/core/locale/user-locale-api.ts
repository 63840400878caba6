import { apiEndpoints } from '@/core/api/endpoints';
import { send } from '@/core/api/send';
import type { ApiResponse } from '@/core/api/types';

import { countryCities, type ServerLocale } from './types';

export const userLocaleApi = {
  /** The language and country that the server keeps for the host. */
  FetchUserSelectedLocale: () =>
    send<ApiResponse & ServerLocale>({
      url: apiEndpoints.GET_USER_LOCALE,
      token: 'auth-token',
      accept: 'lenient',
    }),

  /** The dashboard loads once this has ended. */
  async SetLang(langCode: string) {
    const answer = await send({
      method: 'POST',
      url: apiEndpoints.SET_USER_LOCALE,
      query: { langCode },
      body: { locale: langCode },
      accept: 'lenient',
      timeLimit: 8000,
    });
    if (!answer.message) throw answer;
    return answer;
  },

  /** The same list for every edition: see the settings. */
  async GetCountryCities() {
    const url = apiEndpoints.GET_COUNTRY_CITIES_LIST;
    const answer = await send({ url, params: false, token: 'none', accept: 'open' });
    return { ...answer, cities: countryCities(answer.cities) };
  },
};
