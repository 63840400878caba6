import { BackBar, FormPage } from '@/components/form-page/form-page';
import { PhoneField } from '@/components/phone-entry/phone-field';
import { translate } from '@/translations/translate';

import { useNewNumber } from './use-new-number';

export function NewNumberScreen() {
  const { number, type, error, isSending, submit } = useNewNumber();
  return (
    <FormPage
      title={translate('login', 'enter-mobile-number')}
      header={<BackBar />}
      loading={isSending}
      button={{
        title: translate('login', 'verify-with-otp'),
        onPress: submit,
        disabled: Boolean(error),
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
