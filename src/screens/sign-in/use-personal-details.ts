/*
 * Keeps the form in which a new host gives a name, an e-mail address and perhaps a referral code.
 * The phone number and city come from the route. A submit first looks at the verdict on the
 * referral code, then signs up, and on success leads to the screen that asks for the code sent to
 * the phone. The steps are reported to analytics as they happen, and the reports are not awaited.
 */
import { useState } from 'react';

import { useEmail } from '@/components/phone-step/use-email';
import { useBusy } from '@/components/screen/use-busy';
import { track } from '@/core/analytics/analytics';
import { showRefusal } from '@/core/sign-in/show-refusal';
import { reportSignup } from '@/core/sign-in/sign-in-events';
import { useAppDispatch } from '@/core/store/hooks';
import { userActions } from '@/core/user/user-actions';
import { handOver } from '@/navigation/routes/hand-over';
import { useAppNavigation, useRouteParams } from '@/navigation/routes/use-app-navigation';
import { alerts } from '@/platform/alerts';
import { trackingPermission } from '@/platform/tracking-permission';
import { translate } from '@/translations/translate';

import { useReferralCode } from './use-referral-code';

/**
 * These events carry the host's name and address in fields that analytics doesn't know as such, and
 * so wouldn't leave out when he has refused to be tracked.
 */
async function report(activity: string, details: { metadata1: string; metadata2?: string }) {
  // Asked anew for each report, as the answer can change while the form is open. Just 'denied'
  // strips the details; with any other status they go along. Spreading the false that is left
  // otherwise adds no field.
  const isDenied = (await trackingPermission.status()) === 'denied';
  const screenName = 'personal_details_signup';
  void track('link_clicked', { activity, screenName, ...(!isDenied && details) });
}

export function usePersonalDetails() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { phoneNumber, city } = useRouteParams('PersonalDetails');
  const [name, setName] = useState('');
  const { email, hasEmail, emailField } = useEmail();
  const referral = useReferralCode(city);
  const [isSending, run] = useBusy();
  const canSubmit = hasEmail && name !== '';

  const signUp = () =>
    run(async () => {
      let user;
      try {
        // The referral code is not among the fields of the sign-up; useReferralCode stores an
        // accepted one by itself.
        user = await dispatch(userActions.Signup({ phone: phoneNumber, email, name, city }));
      } catch (failure) {
        void report('signup_fail_personal_details', { metadata1: name, metadata2: email });
        // Returning here skips the success events and the navigation, so the host stays on the
        // form with the input as it was.
        return showRefusal(failure, 'Signup failed');
      }
      void report('signup_success_personal_details', { metadata1: name, metadata2: email });
      reportSignup({ phoneNumber, name, email });
      // The token of the account just made travels with the step, because the later calls about
      // the code need it. The flag newUser marks the number as not yet proven.
      navigate('RequestOtpScreenNew', {
        username: phoneNumber,
        userType: 'phone',
        newUser: true,
        tokens: handOver({ authToken: user.auth_token }),
      });
    });

  return {
    name: {
      value: name,
      onChangeText: setName,
      onBlur: () => void report('enter_name', { metadata1: name }),
    },
    email: { ...emailField, onBlur: () => void report('enter_email', { metadata1: email }) },
    referral,
    canSubmit,
    isSending,
    submit() {
      if (!canSubmit) return;
      const { verdict } = referral;
      // A refused code doesn't bar the sign-up, it just asks first. With no verdict so far, as
      // when the field was never touched, the sign-up starts at once.
      if (!verdict || verdict.isAccepted) return void signUp();
      alerts.show({
        title: verdict.message,
        message: 'Do you still want to continue?',
        buttons: [
          { text: translate('common', 'cancel') },
          { text: 'Continue', onPress: () => void signUp() },
        ],
      });
    },
  };
}
