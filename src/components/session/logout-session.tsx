import { useEffect, useEffectEvent } from 'react';

import { track } from '@/core/analytics/analytics';
import { useAuth } from '@/core/session/auth-context';
import { setLoginSession, shouldLogoutSession } from '@/core/session/login-session';
import { signOut } from '@/core/session/sign-out';
import type { UserState } from '@/core/store/slices/user';
import { alerts } from '@/platform/alerts';
import { translate } from '@/translations/translate';

/** Draws nothing. Asks a host whose sign-in has expired to sign in again. */
export function LogoutSession({ User }: { User: UserState }) {
  const { authDispatch } = useAuth();

  const signInAgain = useEffectEvent(async () => {
    const { email, user_id } = User.info;
    try {
      void track('logout', { email, user_id });
      await signOut(authDispatch);
    } catch {
      // he stays signed in, and is asked again when this sign-in has expired
      await setLoginSession();
    }
  });

  useEffect(() => {
    let isShown = true;
    void shouldLogoutSession().then((hasExpired) => {
      if (!hasExpired || !isShown) return;
      alerts.show({
        title: translate('home', 'session-expired'),
        message: translate('home', 'please-login-again'),
        buttons: [{ text: translate('common', 'ok'), onPress: () => void signInAgain() }],
        dismissable: false,
      });
    });
    return () => {
      isShown = false;
    };
  }, []);

  return null;
}
