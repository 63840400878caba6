/*
 * Asks for the code sent to a new phone number and signs the user in with it. useOtp drives the
 * steps through the callbacks given here: send requests a code, verify exchanges it for a user,
 * and finish completes the sign-in with that user.
 */
import { BackBar, FormPage } from '@/components/form-page/form-page';
import { OtpField } from '@/components/otp/otp-field';
import { ResendRow } from '@/components/otp/resend-row';
import { useOtp } from '@/components/otp/use-otp';
import { track } from '@/core/analytics/analytics';
import { useAuth } from '@/core/session/auth-context';
import { completeSignIn } from '@/core/sign-in/complete-sign-in';
import { useAppDispatch } from '@/core/store/hooks';
import type { HostUser } from '@/core/user/types';
import { userActions } from '@/core/user/user-actions';
import { takeOver } from '@/navigation/routes/hand-over';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

const report = (activity: string) => void track('link_clicked', { activity });

/** The code that was sent to the account's new number when the step before told it to the server. */
export function NewNumberOtpScreen() {
  // The parameters are filed under the route's name, which differs from the component's.
  const { username, tokens } = useRouteParams('ChangeNumberRequestOtpScreen');
  const { authToken } = takeOver(tokens);
  const dispatch = useAppDispatch();
  const { authDispatch } = useAuth();
  const otp = useOtp<HostUser>({
    // Sending and verifying use the same number, purpose and token.
    send: () => dispatch(userActions.RequestOTP(username, 'NEW_NUMBER_OTP', authToken)),
    async verify(code) {
      const verified = userActions.VerifyOTP(code, username, 'NEW_NUMBER_OTP', authToken);
      const user = await dispatch(verified);
      // Comes after the await, so a rejected code never counts as a login.
      report('login_otp_change_number');
      return user;
    },
    finish: (user) => dispatch(completeSignIn({ authDispatch, user })),
    onNotAccepted: () => report('login_failed_wrong_otp'),
  });
  return (
    <FormPage
      title={translate('login', 'enter-6-digit-otp')}
      subtitle={translate('login', 'otp-to--username', { userName: username })}
      header={<BackBar />}
      loading={otp.isChecking}
      button={{ title: translate('login', 'login'), onPress: otp.submit, disabled: !otp.canSubmit }}
    >
      <OtpField {...otp} />
      <ResendRow {...otp} />
    </FormPage>
  );
}
