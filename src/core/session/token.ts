import { keyValueStore } from '@/core/storage/key-value-store';

export const VL_AUTH_TOKEN_KEY = 'vl-auth-token';

/** The stored session token: nothing when there is none, the empty text when it can't be read. */
export const GetVlAuthToken = () => keyValueStore.get(VL_AUTH_TOKEN_KEY);
