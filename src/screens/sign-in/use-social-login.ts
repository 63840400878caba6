/*
 * Offers the sign-in through other accounts and carries it out. On opening it signs out of Google
 * and asks whether Apple's sign-in is available, which settles the list of providers. A chosen
 * provider yields an account, the account a login, and the login a completed sign-in, all within
 * one busy task.
 */
import { useEffect, useState } from 'react';

import { useBusy } from '@/components/screen/use-busy';
import { tell } from '@/core/alerts/tell';
import { useAuth } from '@/core/session/auth-context';
import { GoogleLogOut } from '@/core/session/auth-storage';
import { completeSignIn } from '@/core/sign-in/complete-sign-in';
import { useAppDispatch } from '@/core/store/hooks';
import { userActions } from '@/core/user/user-actions';
import { socialSignIn } from '@/platform/social-sign-in';
import { translate } from '@/translations/translate';

import { socialAccounts } from './social-accounts';

/**
 * Taken from the keys of socialAccounts, so a provider can't be listed below without a function
 * that signs in with it.
 */
export type Provider = keyof typeof socialAccounts;

export function useSocialLogin() {
  const dispatch = useAppDispatch();
  const { authDispatch } = useAuth();
  const [isSigningIn, run] = useBusy();
  const [hasApple, setHasApple] = useState(false);

  useEffect(() => {
    // an account left from before would be taken without asking
    void GoogleLogOut();
    void socialSignIn.apple.available().then(setHasApple);
  }, []);

  useEffect(() => {
    // The first run finds false and subscribes to nothing. Once Apple is known to be available the
    // effect runs again, and the returned function ends the subscription on leaving.
    if (!hasApple) return;
    return socialSignIn.apple.onRevoked(() =>
      tell(translate('common', 'oops'), translate('login', 'login-again-with-new-credentials')),
    );
  }, [hasApple]);

  // Until the answer about Apple is there, the list has just the first two.
  const providers: Provider[] = hasApple ? ['facebook', 'google', 'apple'] : ['facebook', 'google'];
  return {
    providers,
    isSigningIn,
    signInWith: (provider: Provider) =>
      void run(async () => {
        const account = await socialAccounts[provider]();
        // Without an account nothing is sent, and the task ends without a message.
        if (!account) return;
        const user = dispatch(userActions.SocialLogin(account));
        await dispatch(completeSignIn({ authDispatch, user, by: provider }));
      }),
  };
}
