/*
 * Draws the form that asks for an e-mail address; the value, its error and the check behind it
 * come from useEmailLogin.
 */
import { BackBar, FormPage } from '@/components/form-page/form-page';
import { EmailField } from '@/components/phone-step/email-field';
import { tenantSettings } from '@/core/config/tenant-settings';
import { translate } from '@/translations/translate';

import { useEmailLogin } from './use-email-login';

export function EmailScreen() {
  const { email, type, error, isChecking, submit } = useEmailLogin();
  // An error disables the button, while an empty field only makes it look disabled. The field's
  // own submit has no such condition, so submit can be called with nothing typed.
  return (
    <FormPage
      title={translate('login', 'enter-email-id')}
      subtitle={`${translate('login', 'verify-email-is-registered')} ${tenantSettings.PRODUCT_NAME}`}
      header={<BackBar />}
      loading={isChecking}
      button={{
        title: translate('common', 'continue'),
        onPress: submit,
        disabled: Boolean(error),
        looksDisabled: !email,
      }}
    >
      <EmailField
        value={email}
        onChangeText={type}
        error={error}
        // so that password managers know whose password comes next
        autoComplete="username"
        textContentType="username"
        onSubmitEditing={submit}
        autoFocus
      />
    </FormPage>
  );
}
