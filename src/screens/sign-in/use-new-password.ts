/*
 * Keeps two password entries, sends the new password and completes the sign-in with the user that
 * comes back. Errors of typing are derived on each render, while a refusal by the server is state
 * that any edit clears. Submitting has two steps, and a ref remembers the first so that a retry
 * can begin at the second.
 */
import { useRef, useState } from 'react';

import { useBusy } from '@/components/screen/use-busy';
import { failureText } from '@/core/api/response';
import type { ApiError } from '@/core/api/types';
import { base64 } from '@/core/session/auth-api';
import { useAuth } from '@/core/session/auth-context';
import { validatePassword } from '@/core/session/validators';
import { completeSignIn } from '@/core/sign-in/complete-sign-in';
import { useAppDispatch } from '@/core/store/hooks';
import type { HostUser } from '@/core/user/types';
import { userActions } from '@/core/user/user-actions';
import { takeOver } from '@/navigation/routes/hand-over';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

/** A new password, typed twice. With it the host is signed in. */
export function useNewPassword() {
  const { authToken } = takeOver(useRouteParams('ChangePasswordScreen').tokens);
  const dispatch = useAppDispatch();
  const { authDispatch } = useAuth();
  const [password, setPassword] = useState('');
  // Undefined means not yet touched, which keeps the second field free of errors while the first
  // is being typed.
  const [repeated, setRepeated] = useState<string>();
  const [refusal, setRefusal] = useState('');
  const [isSending, run] = useBusy();
  /** When the rest of the sign-in fails, the next press doesn't change the same password again. */
  const changed = useRef<{ to: string; user: HostUser }>(undefined);

  const isClean = validatePassword(password);
  const matches = password !== '' && password === repeated;

  // A blank entry is named before a mismatch, and the server's refusal appears only while the two
  // match.
  function mistake(): string {
    if (repeated === undefined) return '';
    if (!password || !repeated) return translate('login', 'password-not-blank-error');
    return matches ? refusal : translate('login', 'password-not-match-error');
  }

  const edit = (set: (text: string) => void) => (text: string) => {
    setRefusal('');
    set(text);
  };

  return {
    password: {
      value: password,
      onChangeText: edit(setPassword),
      error: isClean ? '' : translate('login', 'enter-valid-password'),
    },
    repeated: { value: repeated ?? '', onChangeText: edit(setRepeated), error: mistake() },
    canSubmit: isClean && matches,
    isSending,
    // Repeats the button's condition, since the keyboard can submit as well.
    submit: () =>
      void run(async () => {
        if (!isClean || !matches) return;
        setRefusal('');
        // After 'secret' was changed and the sign-in failed, 'secret' again skips the reset, while
        // 'other' doesn't match and is sent.
        if (changed.current?.to !== password) {
          try {
            const reset = userActions.ResetPassword(base64(password), authToken);
            // Assigned once the dispatch has resolved, so a failed reset isn't remembered as done.
            changed.current = { to: password, user: await dispatch(reset) };
          } catch (failure) {
            return setRefusal(failureText(failure as ApiError));
          }
        }
        await dispatch(completeSignIn({ authDispatch, user: changed.current.user, by: 'email' }));
      }),
  };
}
