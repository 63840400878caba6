/*
 * Holds the state of the phone step and decides what follows a submit. A number that fits its
 * country's pattern is checked with the server, prefix included. A known account leads to the code
 * screen, after the captcha if the server asks for one; a refusal leads to signing up, to an offer
 * to register or to a message.
 */
import { useState } from 'react';

import { useNumberCheck } from '@/components/phone-entry/use-account-check';
import { usePhoneNumber } from '@/components/phone-entry/use-phone-number';
import { tell } from '@/core/alerts/tell';
import { track, trackCT } from '@/core/analytics/analytics';
import { error, isUnanswered } from '@/core/api/response';
import type { ApiError } from '@/core/api/types';
import { showRefusal } from '@/core/sign-in/show-refusal';
import { reportLogin, reportSignup } from '@/core/sign-in/sign-in-events';
import { useAppDispatch } from '@/core/store/hooks';
import { userActions } from '@/core/user/user-actions';
import { handOver } from '@/navigation/routes/hand-over';
import type { SignInTokens } from '@/navigation/routes/params';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { alerts } from '@/platform/alerts';
import { translate } from '@/translations/translate';

import { useEmail } from './use-email';

export interface PhoneStepOptions {
  /** A number to begin with. */
  phoneNumber?: string;
  /** Also asks for a name and an e-mail address, and signs up a number without an account. */
  signsUp?: boolean;
  /** The host has described his first car before he signs in. */
  isExperiment?: boolean;
}

const trackClick = (activity: string, more?: object) =>
  void track('link_clicked', { activity, ...more });

export function usePhoneStep({ phoneNumber, signsUp, isExperiment }: PhoneStepOptions) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { number, setNumber, fits, withPrefix } = usePhoneNumber(phoneNumber);
  /** The pattern's verdict on the last edit; it stands when another country is chosen. */
  const [verdict, setVerdict] = useState(phoneNumber ? true : undefined);
  const [name, setName] = useState('');
  const { email, hasEmail, emailField } = useEmail();

  // The number goes on without its prefix, which is added only for the server's check. `newUser`
  // is true only when the account has just been created by `signUp`.
  const openCode = (tokens: SignInTokens, newUser = false) =>
    navigate('RequestOtpScreen', {
      username: number,
      userType: 'phone',
      newUser,
      isExperiment,
      tokens: handOver(tokens),
    });

  async function signUp() {
    try {
      // Reporting and moving on wait for this answer, so a refused sign-up does neither.
      const user = await dispatch(userActions.Signup({ phone: number, email, name }));
      reportSignup({ phoneNumber: number, name, email });
      openCode({ authToken: user.auth_token }, true);
    } catch (failure) {
      showRefusal(failure, 'Signup failed');
    }
  }

  function offerSignup(refusal: ApiError) {
    const { title, msg } = error(refusal, 'Login failed');
    alerts.show({
      title,
      message: msg,
      buttons: [
        { text: translate('common', 'cancel') },
        {
          text: translate('login', 'new-user-btn'),
          onPress: () => navigate('AddCarDetails', { phoneNumber: number }),
        },
      ],
    });
  }

  const { check, isChecking, captcha } = useNumberCheck({
    onKnown(captchaToken) {
      if (!captchaToken) reportLogin(number);
      openCode({ captchaToken });
    },
    onRefused(failure) {
      // This has to come before the general sorting below, so that a status of 0 creates the
      // account at once when `signsUp` is set. The promise is returned so that the check's own
      // work lasts until the sign-up is done. Of the other failures, an answered one with a status
      // offers registration, and the rest only show a message.
      if (failure.status === 0 && signsUp) return signUp();
      const isRefusal = 'status' in failure && !isUnanswered(failure);
      return isRefusal ? offerSignup(failure) : showRefusal(failure, 'Login failed');
    },
  });

  // An undefined verdict, from a field nobody has touched, blocks the submit without showing an
  // error. A number given at the start counts as fitting until it is edited.
  const canSubmit = verdict === true && (!signsUp || (hasEmail && name !== ''));
  return {
    phone: {
      value: number,
      error: verdict === false ? translate('login', 'enter-valid-number') : '',
      // The test takes `text`, because `number` still holds the previous value until the next
      // render.
      onChangeText(text: string) {
        setNumber(text);
        setVerdict(fits(text));
      },
    },
    email: emailField,
    name: { value: name, onChangeText: setName },
    canSubmit,
    isChecking,
    captcha,
    submit() {
      if (!canSubmit) return;
      trackClick('login_attempt_phone');
      trackClick('continue_click', { screenName: signsUp ? 'signup_screen' : 'login_screen' });
      void trackCT('link_clicked', {
        'Event Screen': 'login_screen',
        category_id: 'continue',
        activity: 'click',
        phone: number,
      });
      // Choosing another country leaves the verdict as it was, so the number is tested again with
      // the present pattern. Ten digits that fitted one country may fail for the next, and then
      // the server isn't asked.
      if (fits(number)) return void check(withPrefix);
      tell(translate('common', 'error'), 'Please enter valid credentials');
    },
  };
}
