import type { AppConfiguration, HostUser } from '@/core/user/types';

import { idle, resourceTransitions, type ResourceStatus } from '../resource';
import { sliceReducer } from '../slice';

/** `isFetching`, `fetch` and `error` are those of the last sign-in or details call. */
export interface UserState extends ResourceStatus {
  info: HostUser;
  isAppConfigFetching: boolean;
  /** The configuration itself; its call is in `appConfigCall`. */
  fetchAppConfig: AppConfiguration;
  appConfigCall: Promise<any> | null;
  /** The profile menu's answer. */
  profileOptions: { options?: Record<string, any>[]; [field: string]: any };
}

export const userReducer = sliceReducer<UserState>(
  {
    info: {},
    ...idle,
    isAppConfigFetching: false,
    fetchAppConfig: {},
    appConfigCall: null,
    profileOptions: {},
  },
  {
    ...resourceTransitions<UserState>({
      type: 'USER',
      receive: (_, { info }) => ({ info }),
      keepFetch: true,
    }),
    ...resourceTransitions<UserState>({
      type: 'APP_CONFIG',
      names: () => ({
        isFetching: 'isAppConfigFetching',
        fetch: 'appConfigCall',
        error: 'error',
      }),
      receive: (_, { fetchAppConfig }) => ({ fetchAppConfig }),
    }),
    PROFILE_OPTIONS: (_, { payload }) => ({ profileOptions: payload }),
  },
);
