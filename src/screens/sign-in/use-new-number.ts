import { useState } from 'react';

import { usePhoneNumber } from '@/components/phone-entry/use-phone-number';
import { useBusy } from '@/components/screen/use-busy';
import { failureText } from '@/core/api/response';
import type { ApiError } from '@/core/api/types';
import { useAppDispatch } from '@/core/store/hooks';
import { userActions } from '@/core/user/user-actions';
import { takeOver } from '@/navigation/routes/hand-over';
import { useAppNavigation, useRouteParams } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

/** In every country. */
const LONGEST_NUMBER = 10;

/** The number that an account gets in the place of the old one; a code then proves it. */
export function useNewNumber() {
  const { tokens } = useRouteParams('ChangeNumberScreen');
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { number, setNumber, fits, withPrefix } = usePhoneNumber();
  const [error, setError] = useState('');
  const [isSending, run] = useBusy();

  function mistakeIn(text: string): string {
    if (!text) return translate('login', 'new-number-not-blank-error');
    return fits(text) ? '' : translate('login', 'valid-mobile-number-error');
  }

  return {
    number,
    type(text: string) {
      const typed = text.slice(0, LONGEST_NUMBER);
      setNumber(typed);
      setError(mistakeIn(typed));
    },
    error,
    isSending,
    submit: () =>
      void run(async () => {
        const mistake = mistakeIn(number);
        if (mistake) return setError(mistake);
        try {
          await dispatch(userActions.UpdateUserNumber(withPrefix, takeOver(tokens).authToken));
          navigate('ChangeNumberRequestOtpScreen', { username: number, tokens });
        } catch (failure) {
          setError(failureText(failure as ApiError));
        }
      }),
  };
}
