/*
 * Turns a failed session start into a screen with a title, a message and one or two buttons. The
 * texts come from the failure itself where it has them, and the buttons depend on whether the
 * session was refused. Retrying is left to the caller through onRetry, while a new sign-in signs
 * out here and then restarts the app.
 */
import type { Dispatch } from 'react';

import { InvalidStateView } from '@/components/base/invalid-state-view';
import { tell } from '@/core/alerts/tell';
import { track } from '@/core/analytics/analytics';
import { error as errorMessage, isUnauthorized, wordsOf } from '@/core/api/response';
import type { ApiError } from '@/core/api/types';
import type { AuthAction } from '@/core/session/auth-context';
import { signOut } from '@/core/session/sign-out';
import { app } from '@/platform/app';
import { translate } from '@/translations/translate';

import { InitImages } from './init-images';

interface Props {
  error: ApiError;
  authDispatch: Dispatch<AuthAction>;
  onRetry: () => void;
}

/** Some failures bring texts of their own; the others are told as everywhere in the app. */
function textsOf(failure: ApiError): { title?: string; message: string } {
  const { status, error_title, msg: own, message } = wordsOf(failure);
  // A body of { status: 0, error_title: 'T', msg: 'M' } shows T above M. Without a msg the failure
  // goes on to the general texts.
  if (status === 0 && own) return { title: error_title, message: own };
  if (status !== 0 && message) return { message };
  const { title, msg } = errorMessage(
    failure,
    translate('common', 'something-went-wrong'),
    translate('common', 'please-try-again'),
  );
  return { title, message: msg };
}

const reportPress = (activity: string) =>
  void track('link_clicked', { activity, screenName: 'InitScreen' });

/** The session could not be restored: the host tries again or signs in anew. */
export function ErrorView({ error, authDispatch, onRetry }: Props) {
  function handleRetry() {
    reportPress('retry_clicked');
    onRetry();
  }
  async function loginAgain() {
    reportPress('login_again_clicked');
    try {
      await signOut(authDispatch);
      // Comes after the sign-out, so the app starts without the old session. If either step
      // throws, the host is asked to restart by hand.
      await app.restart();
    } catch {
      tell('Message', 'Please restart the application');
    }
  }
  const login = { text: translate('init', 'login-again'), press: loginAgain };
  const retry = { text: translate('common', 'retry'), press: handleRetry };
  // Trying again with a refused session would only be refused again, so that case has the login
  // button alone and second is undefined.
  const [first, second] = isUnauthorized(error) ? [login] : [retry, login];
  return (
    <InvalidStateView
      Image={InitImages.Offline}
      {...textsOf(error)}
      btnTitle={first.text}
      onBtnPress={first.press}
      secondBtnTitle={second?.text}
      onSecondBtnPress={second?.press}
    />
  );
}
