/*
 * Holds the email typed as a login name and asks the server whether it knows it. A known one leads
 * to the password screen, a refusal is shown to the host.
 */
import { useState } from 'react';

import { useAccountCheck } from '@/components/phone-entry/use-account-check';
import { tell } from '@/core/alerts/tell';
import { track } from '@/core/analytics/analytics';
import { validateEmail } from '@/core/session/validators';
import { showRefusal } from '@/core/sign-in/show-refusal';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

/** What the server takes the login name for. */
const userTypes: Record<number, 'phone' | 'email'> = { 1: 'phone', 2: 'email' };

export function useEmailLogin() {
  const { navigate } = useAppNavigation();
  // Undefined until the first change, so that an untouched field shows no error.
  const [email, setEmail] = useState<string>();
  const { check, isChecking } = useAccountCheck({
    // Code 2 gives 'email'. A missing code becomes 0, which has no entry, so userType ends up as
    // an empty string.
    onKnown: ({ association_code = 0 }) =>
      navigate('RequestPasswordScreen', {
        username: email ?? '',
        userType: userTypes[association_code] ?? '',
      }),
    onRefused: (failure) => showRefusal(failure, 'Login failed'),
  });
  return {
    email: email ?? '',
    type: setEmail,
    error: email === undefined || validateEmail(email) ? '' : translate('login', 'enter-email'),
    isChecking,
    submit() {
      void track('link_clicked', { activity: 'login_attempt_email' });
      if (email) return void check(email);
      tell(translate('common', 'error'), translate('login', 'enter-valid-username'));
    },
  };
}
