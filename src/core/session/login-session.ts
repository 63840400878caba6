import { differenceInDays } from 'date-fns/differenceInDays';

import { tenantSettings } from '@/core/config/tenant-settings';
import { keyValueStore } from '@/core/storage/key-value-store';

const LOGIN_SESSION = 'LOGIN_SESSION';

/** Every way of signing in records its moment, else the host is told that his session has expired. */
export const setLoginSession = () => keyValueStore.set(LOGIN_SESSION, JSON.stringify(new Date()));

/** A sign-in that was never recorded has expired; one that can't be read has not. */
export async function shouldLogoutSession(): Promise<boolean> {
  try {
    const signedInAt: string | null = JSON.parse(
      (await keyValueStore.get(LOGIN_SESSION)) ?? 'null',
    );
    if (signedInAt === null || signedInAt === 'null') return true;
    return differenceInDays(new Date(), signedInAt) >= tenantSettings.loginSessionExpiryDays;
  } catch {
    return false;
  }
}
