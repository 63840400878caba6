/*
 * Sets up the general field for e-mail addresses. The caller's props are spread last and override
 * these defaults.
 */
import { Field, type FieldProps } from '@/components/field/field';
import { translate } from '@/translations/translate';

export const EmailField = (field: Omit<FieldProps, 'label'>) => (
  <Field
    label={translate('common', 'email')}
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    textContentType="emailAddress"
    testID="email"
    {...field}
  />
);
