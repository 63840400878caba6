/*
 * Checks a phone number, with a captcha, and opens the code screen for it. usePhoneNumber holds
 * the number, and useNumberCheck reports back through onKnown or onRefused. The check gets the
 * number with its prefix, the next screen the number as typed.
 */
import { useNumberCheck } from '@/components/phone-entry/use-account-check';
import { usePhoneNumber } from '@/components/phone-entry/use-phone-number';
import { track } from '@/core/analytics/analytics';
import { showRefusal } from '@/core/sign-in/show-refusal';
import { handOver } from '@/navigation/routes/hand-over';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

/** A code instead of the password that belongs to a phone number. */
export function useNumberLogin() {
  const { navigate } = useAppNavigation();
  const { number, setNumber, isTyped, fits, withPrefix } = usePhoneNumber();
  const isValid = fits(number);
  // The captcha token goes through handOver, so the route's parameters carry what that returns.
  const { check, isChecking, captcha } = useNumberCheck({
    onKnown: (captchaToken) =>
      navigate('RequestOtpScreen', {
        username: number,
        userType: 'phone',
        tokens: handOver({ captchaToken }),
      }),
    onRefused: (failure) => showRefusal(failure, 'Login failed'),
  });
  return {
    number,
    type: setNumber,
    error: isTyped && !isValid ? translate('login', 'enter-valid-number') : '',
    canSubmit: isTyped && isValid,
    isChecking,
    captcha,
    submit() {
      // The keyboard reaches submit even while the button is disabled.
      if (!isTyped || !isValid) return;
      void track('link_clicked', { activity: 'login_attempt_phone' });
      void check(withPrefix);
    },
  };
}
