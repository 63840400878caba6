/*
 * Holds the state of the password step. The name and its kind come from the route, the typed
 * password stays here, and a submit runs the login and the completion of the sign-in as one busy
 * task. The kind of name also decides which other way in is offered, and where an edit of the name
 * leads.
 */
import { useState } from 'react';

import { useBusy } from '@/components/screen/use-busy';
import { tell } from '@/core/alerts/tell';
import { useAuth } from '@/core/session/auth-context';
import { completeSignIn } from '@/core/sign-in/complete-sign-in';
import { useAppDispatch } from '@/core/store/hooks';
import { userActions } from '@/core/user/user-actions';
import { handOver } from '@/navigation/routes/hand-over';
import { useAppNavigation, useRouteParams } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

export function usePasswordLogin() {
  const dispatch = useAppDispatch();
  const { authDispatch } = useAuth();
  const { navigate } = useAppNavigation();
  const { username, userType } = useRouteParams('RequestPasswordScreen');
  const [password, setPassword] = useState('');
  const [isSigningIn, run] = useBusy();

  const ways = { phone: 'use-otp', email: 'forgot-password', '': undefined } as const;
  // For 'email' this is 'forgot-password'. For '' it is undefined, which makes otherWay below
  // undefined too, so there is no second way to draw.
  const way = ways[userType];

  return {
    username,
    edit: () => navigate(userType === 'phone' ? 'RequestNumberScreen' : 'RequestEmailScreen'),
    password,
    setPassword,
    /** A code to the phone in the place of the password; or one by e-mail, to choose a new one. */
    otherWay: way &&
      userType && {
        title: translate('login', way),
        open: () => navigate('RequestOtpScreen', { username, userType, tokens: handOver({}) }),
      },
    isSigningIn,
    submit() {
      if (password) {
        return void run(() => {
          // Not awaited: completeSignIn takes the login as dispatch returns it.
          const user = dispatch(userActions.Login({ username, password }));
          return dispatch(completeSignIn({ authDispatch, user, by: 'email' }));
        });
      }
      tell(translate('common', 'error'), translate('login', 'enter-valid-password'));
    },
  };
}
