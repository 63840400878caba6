/*
 * Renders the form that asks for a phone number and, with `signsUp`, for an e-mail address and a
 * name. State and rules come from `usePhoneStep`, whose field props are spread into the inputs;
 * what is added here is the movement of the focus. The captcha's modal is part of the form and
 * opens when the hook says so.
 */
import { type ReactNode, useRef } from 'react';
import type { TextInput } from 'react-native';

import { FormPage } from '@/components/form-page/form-page';
import { PhoneField } from '@/components/phone-entry/phone-field';
import { RecaptchaWrapper } from '@/components/phone-entry/recaptcha-wrapper';
import { translate } from '@/translations/translate';

import { EmailField } from './email-field';
import { NameField } from './name-field';
import { type PhoneStepOptions, usePhoneStep } from './use-phone-step';

interface Props extends PhoneStepOptions {
  header: ReactNode;
  links?: ReactNode;
}

/** The phone number with which a host signs in, or signs up, before a code is sent to it. */
export function PhoneStep({ header, links, ...options }: Props) {
  const { phone, email, name, canSubmit, submit, isChecking, captcha } = usePhoneStep(options);
  // The refs let the keyboard's submit key lead from phone to e-mail to name, where it submits;
  // without `signsUp` the phone field submits at once. `submit` checks for itself that the form is
  // complete, so the key may call it early.
  const emailField = useRef<TextInput>(null);
  const nameField = useRef<TextInput>(null);
  const { signsUp, phoneNumber } = options;
  return (
    <FormPage
      title={translate('login', 'enter-mobile-number')}
      subtitle={translate('login', 'we-will-send-otp-for-verification')}
      header={header}
      links={links}
      loading={isChecking}
      button={{
        title: translate('common', 'continue'),
        onPress: submit,
        disabled: !canSubmit,
        testID: 'login-btn',
      }}
    >
      <PhoneField
        {...phone}
        onSubmitEditing={signsUp ? () => emailField.current?.focus() : submit}
        autoFocus={!phoneNumber}
      />
      {signsUp && (
        <>
          <EmailField
            {...email}
            ref={emailField}
            onSubmitEditing={() => nameField.current?.focus()}
            autoFocus={Boolean(phoneNumber)}
          />
          <NameField {...name} ref={nameField} onSubmitEditing={submit} />
        </>
      )}
      <RecaptchaWrapper {...captcha} />
    </FormPage>
  );
}
