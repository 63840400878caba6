/*
 * Asks for the phone number that is to replace the old one; useNewNumber holds the number and
 * sends it.
 */
import { BackBar, FormPage } from '@/components/form-page/form-page';
import { PhoneField } from '@/components/phone-entry/phone-field';
import { translate } from '@/translations/translate';

import { useNewNumber } from './use-new-number';

export function NewNumberScreen() {
  const { number, type, error, canSubmit, submit, isSending } = useNewNumber();
  // Only the button heeds canSubmit. The field's onSubmitEditing calls submit directly, even when
  // the button is disabled.
  return (
    <FormPage
      title={translate('login', 'enter-mobile-number')}
      subtitle={translate('own', 'replaces-number')}
      header={<BackBar />}
      loading={isSending}
      button={{
        title: translate('login', 'verify-with-otp'),
        onPress: submit,
        disabled: !canSubmit,
      }}
    >
      <PhoneField
        label={translate('login', 'enter-mobile-number')}
        hasFixedCountry
        value={number}
        onChangeText={type}
        error={error}
        onSubmitEditing={submit}
        autoFocus
      />
    </FormPage>
  );
}
