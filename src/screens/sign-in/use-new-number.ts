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
  const { number, setNumber, isTyped, fits, withPrefix } = usePhoneNumber();
  /** Why the server didn't take the number; the same one may be sent again. */
  const [refusal, setRefusal] = useState('');
  const [isSending, run] = useBusy();

  const mistake = !number
    ? 'new-number-not-blank-error'
    : !fits(number) && 'valid-mobile-number-error';
  const shownMistake = isTyped && mistake;

  return {
    number,
    type(text: string) {
      setNumber(text.slice(0, LONGEST_NUMBER));
      setRefusal('');
    },
    error: shownMistake ? translate('login', shownMistake) : refusal,
    canSubmit: !shownMistake,
    isSending,
    submit() {
      // an untouched field now tells what it lacks
      if (mistake) return setNumber(number);
      setRefusal('');
      void run(async () => {
        try {
          await dispatch(userActions.UpdateUserNumber(withPrefix, takeOver(tokens).authToken));
          navigate('ChangeNumberRequestOtpScreen', { username: number, tokens });
        } catch (failure) {
          setRefusal(failureText(failure as ApiError));
        }
      });
    },
  };
}
