import { useState } from 'react';

import { useBusy } from '@/components/screen/use-busy';
import { track } from '@/core/analytics/analytics';
import type { ApiError } from '@/core/api/types';
import type { ValidateUserResult } from '@/core/session/auth-api';
import { useAppDispatch } from '@/core/store/hooks';
import { userActions } from '@/core/user/user-actions';

interface Outcomes {
  onKnown: (account: ValidateUserResult) => void;
  onRefused: (failure: ApiError) => unknown;
}

/** Asks the server whose e-mail address it is, or whose phone number with its prefix. */
export function useAccountCheck({ onKnown, onRefused }: Outcomes) {
  const dispatch = useAppDispatch();
  const [isChecking, run] = useBusy();

  const check = (loginName: string) =>
    run(async () => {
      let account;
      try {
        account = await dispatch(userActions.ValidateUser(loginName));
      } catch (failure) {
        const { error_code } = failure as ApiError;
        void track('link_clicked', {
          activity: `login_user_verification_failed_${error_code}`,
        });
        return onRefused(failure as ApiError);
      }
      onKnown(account);
    });
  return { check, isChecking };
}

interface NumberOutcomes {
  /** With the captcha's token when the server wanted one before it sends a code. */
  onKnown: (captchaToken?: string) => void;
  onRefused: Outcomes['onRefused'];
}

/** The same for a number that is about to get a code, with what `RecaptchaWrapper` needs. */
export function useNumberCheck({ onKnown, onRefused }: NumberOutcomes) {
  const [isShown, setIsShown] = useState(false);
  const { check, isChecking } = useAccountCheck({
    onKnown: ({ show_captcha }) => (show_captcha ? setIsShown(true) : onKnown()),
    onRefused,
  });
  const captcha = {
    isShown,
    onClose: () => setIsShown(false),
    onReceiveToken(token: string) {
      setIsShown(false);
      onKnown(token);
    },
  };
  return { check, isChecking, captcha };
}
