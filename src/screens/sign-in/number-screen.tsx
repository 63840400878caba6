/*
 * Takes a phone number and hands it to useNumberLogin, which has it checked and then opens the
 * code screen. The button is disabled until canSubmit holds, but the keyboard calls the same
 * submit directly, so the hook repeats that condition itself. The captcha wrapper is fed by the
 * hook too.
 */
import { BackBar, FormPage } from '@/components/form-page/form-page';
import { PhoneField } from '@/components/phone-entry/phone-field';
import { RecaptchaWrapper } from '@/components/phone-entry/recaptcha-wrapper';
import { translate } from '@/translations/translate';

import { useNumberLogin } from './use-number-login';

export function NumberScreen() {
  const { number, type, error, canSubmit, submit, isChecking, captcha } = useNumberLogin();
  return (
    <FormPage
      title={translate('login', 'enter-mobile-number')}
      subtitle={translate('login', 'we-will-send-otp-for-verification')}
      header={<BackBar />}
      loading={isChecking}
      button={{ title: translate('common', 'continue'), onPress: submit, disabled: !canSubmit }}
    >
      <PhoneField
        hasFixedCountry
        value={number}
        onChangeText={type}
        error={error}
        onSubmitEditing={submit}
        autoFocus
      />
      <RecaptchaWrapper {...captcha} />
    </FormPage>
  );
}
