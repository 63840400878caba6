/*
 * Asks for a new password twice and sends it once both entries agree. useNewPassword holds the two
 * values, their errors and the sending state, and the screen spreads them into its fields.
 * Submitting from the keyboard moves the focus on in the first field and sends in the second.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';

import { Field } from '@/components/field/field';
import { BackBar, FormPage } from '@/components/form-page/form-page';
import { translate } from '@/translations/translate';

import { useNewPassword } from './use-new-password';

const newPassword = {
  secureTextEntry: true,
  autoCapitalize: 'none',
  autoComplete: 'new-password',
  textContentType: 'newPassword',
} as const;

export function NewPasswordScreen() {
  const { password, repeated, canSubmit, submit, isSending } = useNewPassword();
  // Null until the second field has mounted, hence the optional call where the focus moves on.
  const repeatedField = useRef<TextInput>(null);
  return (
    <FormPage
      title={translate('login', 'provide-details')}
      header={<BackBar />}
      loading={isSending}
      button={{ title: translate('common', 'submit'), onPress: submit, disabled: !canSubmit }}
    >
      <Field
        label={translate('login', 'enter-new-password')}
        {...newPassword}
        {...password}
        staysHidden
        onSubmitEditing={() => repeatedField.current?.focus()}
        autoFocus
      />
      <Field
        ref={repeatedField}
        label={translate('login', 'confirm-password')}
        {...newPassword}
        {...repeated}
        onSubmitEditing={submit}
      />
    </FormPage>
  );
}
