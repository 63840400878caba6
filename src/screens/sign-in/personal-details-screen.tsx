/*
 * Collects name, email and, if the host has one, a referral code. usePersonalDetails owns the
 * values and the verdict on the code; the screen links the name to the email field and lets the
 * last fields submit. The referral field replaces its link once referral.open has set isOpen.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';

import { Button } from '@/components/base/button';
import { Field } from '@/components/field/field';
import { FormPage } from '@/components/form-page/form-page';
import { EmailField } from '@/components/phone-step/email-field';
import { NameField } from '@/components/phone-step/name-field';
import { translate } from '@/translations/translate';

import { usePersonalDetails } from './use-personal-details';

export function PersonalDetailsScreen() {
  const { name, email, referral, canSubmit, submit, isSending } = usePersonalDetails();
  const emailField = useRef<TextInput>(null);
  // A refused code gives its message as both error and hint, an accepted one as hint alone.
  // Without a verdict both are undefined, so the field shows neither while the answer is awaited.
  const { verdict } = referral;
  return (
    <FormPage
      title={translate('login', 'add-personal-details')}
      subtitle="Please add valid details"
      loading={isSending}
      button={{
        title: translate('common', 'continue'),
        onPress: submit,
        disabled: !canSubmit,
        testID: 'login-btn',
      }}
    >
      <NameField {...name} onSubmitEditing={() => emailField.current?.focus()} autoFocus />
      <EmailField {...email} ref={emailField} onSubmitEditing={submit} />
      {referral.isOpen ? (
        <Field
          label={translate('login', 'referral-code')}
          value={referral.code}
          onChangeText={referral.type}
          error={verdict?.isAccepted ? undefined : verdict?.message}
          hint={verdict?.message}
          isAccepted
          onSubmitEditing={submit}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="off"
          autoFocus
          testID="ref-code"
        />
      ) : (
        <Button
          look="link"
          title={translate('login', 'have-a-referral-code')}
          onPress={referral.open}
        />
      )}
    </FormPage>
  );
}
