/*
 * Runs the step in which a host types a phone number. A valid number goes to the account check,
 * which ends in one of two callbacks: a known number leads on to the code screen, a refused one
 * either opens the offer to sign up or shows the failure. Accepting the offer takes the number
 * along to the form for personal details. Clicks and failures are reported on the way.
 */
import { useState } from 'react';

import { useNumberCheck } from '@/components/phone-entry/use-account-check';
import { usePhoneNumber } from '@/components/phone-entry/use-phone-number';
import { track, trackCT } from '@/core/analytics/analytics';
import { useEventContext } from '@/core/analytics/use-event-context';
import { showRefusal } from '@/core/sign-in/show-refusal';
import { reportLogin } from '@/core/sign-in/sign-in-events';
import { handOver } from '@/navigation/routes/hand-over';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

/** A number that has an account gets a code; any other one is offered to sign up. */
export function usePhoneLogin() {
  const { navigate } = useAppNavigation();
  const { number, setNumber, fits, withPrefix } = usePhoneNumber();
  const isValid = fits(number);
  // Together with the length of the number this decides whether an invalid number already counts
  // as a mistake.
  const [isEdited, setIsEdited] = useState(false);
  const [offersSignup, setOffersSignup] = useState(false);
  const context = useEventContext();

  const report = (activity: string) =>
    void track('link_clicked', {
      activity,
      screenName: 'login_screen',
      phoneNumber: number,
      ...context,
    });
  const reportClick = (category_id: string, fields: object) =>
    void trackCT('link_clicked', {
      'Event Screen': 'login_screen',
      category_id,
      activity: 'click',
      ...fields,
    });

  const { check, isChecking, captcha } = useNumberCheck({
    onKnown(captchaToken) {
      // With a captcha token the login isn't reported here; the token is handed on to the code
      // screen instead.
      if (!captchaToken) reportLogin(number);
      navigate('RequestOtpScreenNew', {
        username: number,
        userType: 'phone',
        tokens: handOver({ captchaToken }),
      });
    },
    onRefused(failure) {
      report('error_on_login_screen');
      // the server's sign for a number without an account
      if (failure.status === 0) setOffersSignup(true);
      else showRefusal(failure, 'Login failed');
    },
  });

  return {
    number,
    type(text: string) {
      // Looks at the number before the change. Typing 9 into the empty field leaves the flag off,
      // and with a length of 1 no error shows. Typing 98 next finds the old 9 and sets it. Pasting
      // several digits at once leaves the flag off too, but then the length alone brings up the
      // error.
      if (number) setIsEdited(true);
      setNumber(text);
    },
    // the first digit alone is no mistake yet
    error:
      !isValid && (isEdited || number.length > 1) ? translate('login', 'enter-valid-number') : '',
    canSubmit: isValid && number !== '',
    isChecking,
    captcha,
    submit() {
      // Enter after a digit or none: now it is a mistake
      if (!isValid || !number) return setIsEdited(true);
      report('continue_click');
      report('entered_mobile_number');
      reportClick('continue', { phone: number });
      // The check gets the number with its prefix, while the routes and the reports carry it as
      // typed.
      void check(withPrefix);
    },
    signup: {
      isOffered: offersSignup,
      close() {
        setOffersSignup(false);
        report('signup_close');
      },
      accept() {
        // Closed before leaving, so that the offer isn't still open if the host comes back to this
        // screen.
        setOffersSignup(false);
        reportClick('signup_popup', { values: number });
        // The city is the one from the event context. If it is undefined there, useReferralCode
        // falls back to its default.
        navigate('PersonalDetails', { phoneNumber: number, city: context.city });
        report('signup_click');
      },
    },
  };
}
