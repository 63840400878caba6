import { useState } from 'react';

import { validateEmail } from '@/core/session/validators';
import { translate } from '@/translations/translate';

/** An e-mail address that is being typed, with what its field needs. */
export function useEmail() {
  const [typed, setTyped] = useState<string>();
  const email = typed ?? '';
  const hasEmail = validateEmail(email);
  return {
    email,
    hasEmail,
    emailField: {
      value: email,
      // an empty field is no mistake until the host has emptied it
      error: typed === undefined || hasEmail ? '' : translate('login', 'enter-valid-email'),
      onChangeText: setTyped,
    },
  };
}
