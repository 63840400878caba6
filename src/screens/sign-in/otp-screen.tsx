/*
 * Asks for the six-digit code and signs in with it, or confirms a change of number. OtpScreen
 * reads the route's parameters and gives them to OtpForm, where useSignInOtp does the work and
 * calls the reports as things happen. The flow for changing a number differs in subtitle and
 * button title.
 */
import { BackBar, FormPage } from '@/components/form-page/form-page';
import { OtpField } from '@/components/otp/otp-field';
import { ResendRow } from '@/components/otp/resend-row';
import { track } from '@/core/analytics/analytics';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

import { ChangeNumberLink } from './change-number-link';
import { type OtpReports, type OtpStep, useSignInOtp } from './use-sign-in-otp';

/**
 * The tokens serve as the key, so new ones mount a new form and the state of the old one, such as
 * a half-typed code, is dropped.
 */
export function OtpScreen() {
  const step = useRouteParams('RequestOtpScreen');
  // opened again for another purpose, it begins afresh
  return <OtpForm key={step.tokens} {...step} />;
}

const report = (activity: string, more?: object) =>
  void track('link_clicked', { activity, ...more });

/**
 * Needs nothing from the form, so it stands outside and stays the same object on every render.
 */
const reports: OtpReports = {
  submit: () => report('continue_click', { screenName: 'OTP_screen' }),
  signedIn: () => report('login_phone_otp', { screenName: 'OTP_screen' }),
  notAccepted: () => report('login_failed_wrong_otp'),
};

/** The older of the two code screens, for every purpose of a code. */
function OtpForm(step: OtpStep) {
  const otp = useSignInOtp(step, reports);
  const { isChangeNumberFlow, newUser, username } = step;
  return (
    <FormPage
      title={translate('login', 'enter-6-digit-otp')}
      subtitle={
        isChangeNumberFlow
          ? translate('login', 'sent-otp-to-email')
          : translate('login', 'otp-to--username', { userName: username })
      }
      header={<BackBar />}
      links={<ChangeNumberLink {...step} />}
      loading={otp.isChecking}
      button={{
        title: isChangeNumberFlow
          ? translate('common', 'continue')
          : translate('login', newUser ? 'new-user-btn' : 'login'),
        onPress: otp.submit,
        disabled: !otp.canSubmit,
      }}
    >
      <OtpField {...otp} />
      <ResendRow {...otp} />
    </FormPage>
  );
}
