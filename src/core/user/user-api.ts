/*
 * Loads the signed-in user's details and the app's configuration. The details call first waits for
 * the session token and carries it in the body, where the common fields are merged in by hand.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { PARAMS } from '@/core/api/params';
import { send } from '@/core/api/send';
import type { ApiResponse } from '@/core/api/types';
import { GetVlAuthToken } from '@/core/session/token';

import type { AppConfiguration } from './types';

export const userApi = {
  /** The user's fields stand at the top of the answer. */
  GetDetails: async () =>
    send({
      method: 'POST',
      url: apiEndpoints.GET_USER_DETAILS,
      params: false,
      body: { ...PARAMS, auth_token: await GetVlAuthToken() },
      token: 'none',
    }),

  GetAppConfig: () =>
    send<ApiResponse & AppConfiguration>({
      url: apiEndpoints.SERVICE_API_APP_CONFIG,
      accept: 'open',
    }),
};
