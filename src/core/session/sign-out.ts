import type { Dispatch } from 'react';

import { reset } from '@/core/analytics/analytics';
import { crashLog } from '@/platform/crash-log';

import type { AuthAction } from './auth-context';
import { IsLoggedIn, LogOut } from './auth-storage';
import { tellFollowers } from './follow-session';

/**
 * The one way out, for every place that signs the host out. It fails only when the session could not
 * be removed: a social service that doesn't let go holds nobody back.
 */
export async function signOut(authDispatch: Dispatch<AuthAction>): Promise<void> {
  await LogOut().catch((failure) => crashLog.log(`error in social sign out = ${failure}`));
  if (await IsLoggedIn()) throw new Error('The session could not be removed');
  tellFollowers(({ signedOut }) => signedOut?.());
  reset();
  authDispatch({ type: 'LOGOUT' });
}
