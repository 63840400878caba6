/*
 * Binds the general code entry of useOtp to the sign-in. The step from the route settles a
 * purpose, and the purpose goes along with each request and check of a code. It also decides what
 * follows: two purposes lead on to another screen with a fresh token, and the others end in a
 * completed sign-in. The screens pass in their own reports, which are called at the matching
 * moments.
 */
import { useOtp } from '@/components/otp/use-otp';
import { sendAttributionEvent } from '@/core/analytics/attribution';
import type { ApiError } from '@/core/api/types';
import { useAuth } from '@/core/session/auth-context';
import { completeSignIn } from '@/core/sign-in/complete-sign-in';
import { keyValueStore } from '@/core/storage/key-value-store';
import { useAppDispatch } from '@/core/store/hooks';
import type { HostUser } from '@/core/user/types';
import { type OtpPurpose, userActions } from '@/core/user/user-actions';
import { handOver, takeOver } from '@/navigation/routes/hand-over';
import type { RouteParams } from '@/navigation/routes/params';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

export type OtpStep = RouteParams['RequestOtpScreen'];

/** What the two code screens tell in their own ways. */
export interface OtpReports {
  resend?: () => void;
  submit: () => void;
  signedIn: () => void;
  notAccepted: (failure: ApiError) => void;
  notResent?: (failure: ApiError) => void;
}

/**
 * The order decides when several marks are set: e-mail comes before a change of number, and that
 * before a new user. A step with both isChangeNumberFlow and newUser thus gives
 * 'CHANGE_NUMBER_OTP'.
 */
function purposeOf({ userType, isChangeNumberFlow, newUser }: OtpStep): OtpPurpose {
  if (userType === 'email') return 'EMAIL_OTP';
  if (isChangeNumberFlow) return 'CHANGE_NUMBER_OTP';
  return newUser ? 'UNVERIFIED_PHONE_OTP' : 'PHONE_OTP';
}

/** The code that proves whose phone number or e-mail address it is, and what each purpose leads to. */
export function useSignInOtp(
  step: OtpStep,
  report: OtpReports,
  isComplete?: (code: string) => boolean,
) {
  const { username, newUser, isExperiment } = step;
  const { authToken, captchaToken } = takeOver(step.tokens);
  const purpose = purposeOf(step);
  const dispatch = useAppDispatch();
  const { authDispatch } = useAuth();
  const { navigate } = useAppNavigation();

  function signedIn({ phone, user_id }: HostUser) {
    report.signedIn();
    // before the sign-in ends, as the app then looks whether the host has a car to add
    if (newUser && !isExperiment) {
      // Set in the session for the running app, and stored below under a key of its own. The write
      // isn't awaited, so the sign-in doesn't wait for storage.
      authDispatch({ type: 'SET_ONBOARDING_FLAG', isOnboarding: true });
      void keyValueStore.set('is_onboarding', 'true');
    }
    const event = newUser ? 'signup_otp_verified' : 'login_otp_verified';
    sendAttributionEvent(event, { phoneNumber: phone, user_id });
  }

  // A purpose that is missing here signs the host in. Adding one turns that off in both verify and
  // finish, as they test the same value.
  const goesOn: Partial<Record<OtpPurpose, 'ChangePasswordScreen' | 'ChangeNumberScreen'>> = {
    EMAIL_OTP: 'ChangePasswordScreen',
    CHANGE_NUMBER_OTP: 'ChangeNumberScreen',
  };
  const next = goesOn[purpose];

  return useOtp<HostUser>(
    {
      send(isResend) {
        if (isResend) report.resend?.();
        // The first request goes without the auth token, even when the step brought one; just a
        // resend sends it. The captcha token is the same for both.
        const token = isResend ? authToken : undefined;
        return dispatch(userActions.RequestOTP(username, purpose, token, captchaToken));
      },
      async verify(code) {
        report.submit();
        const user = await dispatch(userActions.VerifyOTP(code, username, purpose, authToken));
        // For the purposes that lead on to another screen nobody is signed in yet, so neither the
        // report nor the onboarding flag applies. A rejected code throws above and never gets
        // here.
        if (!next) signedIn(user);
        return user;
      },
      async finish(user) {
        // Hands on the token that came with the verified user, not the one this step was opened
        // with.
        if (next) navigate(next, { tokens: handOver({ authToken: user.auth_token }) });
        else await dispatch(completeSignIn({ authDispatch, user, newUser, isExperiment }));
      },
      onNotAccepted: report.notAccepted,
      onNotResent: report.notResent,
    },
    { sendsFirst: !newUser, isComplete },
  );
}
