/*
 * Wraps useSignInOtp with the events and alerts of the newer code screen. Its callbacks report
 * what happened, and two of them also show the failure in an alert. The result is passed on whole,
 * except that type is replaced by one that reports a completed code first.
 */
import { tell } from '@/core/alerts/tell';
import { track, trackCT } from '@/core/analytics/analytics';
import { useEventContext } from '@/core/analytics/use-event-context';
import type { ApiError } from '@/core/api/types';
import { translate } from '@/translations/translate';

import { type OtpStep, useSignInOtp } from './use-sign-in-otp';

/**
 * Six digits and nothing else: '123456' passes, '12345' and '12345a' don't.
 */
const isComplete = (code: string) => /^\d{6}$/.test(code);

const showInAlert = ({ message }: ApiError) =>
  tell(translate('common', 'oops'), message || translate('common', 'something-went-wrong'));

/** The newer code screen's events, and its alerts beside the line under the boxes. */
export function useOtpBoxes(step: OtpStep) {
  const context = useEventContext();
  const what = step.newUser ? 'signup' : 'login';
  const report = (activity: string, more?: object) =>
    void track('link_clicked', { activity, screenName: 'OTP_screen', ...more });
  const reportClick = (category_id: string) =>
    void trackCT('link_clicked', {
      'Event Screen': 'OTP_screen',
      category_id,
      activity: 'click',
      values: what,
    });

  const otp = useSignInOtp(
    step,
    {
      resend: () => reportClick('resend_otp'),
      submit() {
        report('continue_click');
        reportClick('continue');
        report('continue_click_otp', context);
      },
      signedIn: () => report(`${what}_phone_otp`),
      notAccepted(failure) {
        const failure_reason = failure.error_title;
        // Calls track itself, because report would add the screen's name to this event.
        void track('link_clicked', { activity: `${what}_failed_wrong_otp`, failure_reason });
        report('incorrect_otp', { ...context, failure_reason });
        showInAlert(failure);
      },
      notResent: showInAlert,
    },
    isComplete,
  );

  return {
    ...otp,
    // Must follow the spread to replace its type. Going from '12345' to '123456' reports once; the
    // same code set again doesn't.
    type(code: string) {
      if (code !== otp.code && isComplete(code)) report('otp_entered', context);
      otp.type(code);
    },
  };
}
