/*
 * Sets up the general field for names. The caller's props are spread last and override these
 * defaults.
 */
import { Field, type FieldProps } from '@/components/field/field';
import { translate } from '@/translations/translate';

export const NameField = (field: Omit<FieldProps, 'label'>) => (
  <Field
    label={translate('common', 'name')}
    autoCapitalize="words"
    autoCorrect={false}
    autoComplete="name"
    textContentType="name"
    testID="name"
    {...field}
  />
);
