/*
 * Wraps the general field for phone numbers: the caller gets the typed digits after `localNumber`
 * has dropped a repeated country prefix. The country lives in the store, and the left side shows
 * it either as plain text or as a selector that dispatches each choice. A new choice therefore
 * also changes how the next edit is cut.
 */
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Field, type FieldProps } from '@/components/field/field';
import { appActions } from '@/core/app/app-actions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { CountryCodeSelector } from './country-code-selector';
import { localNumber } from './validate-number';

/**
 * The three omitted props are decided here; the label comes back as an optional one because it has
 * a default.
 */
interface Props extends Omit<FieldProps, 'label' | 'left' | 'digits'> {
  label?: string;
  /** The country was chosen before, and stays. */
  hasFixedCountry?: boolean;
}

/** A phone number with its country's prefix. It holds the rest; the country is the store's. */
export function PhoneField({
  label = translate('common', 'phone'),
  hasFixedCountry = false,
  onChangeText,
  ...field
}: Props) {
  const selectedPhoneLocale = useAppSelector(({ App }) => App.selectedPhoneLocale);
  return (
    <Field
      label={label}
      digits
      autoComplete="tel-national"
      textContentType="telephoneNumber"
      testID="phoneNumber"
      {...field}
      onChangeText={(digits) => onChangeText?.(localNumber(digits, selectedPhoneLocale))}
      left={
        hasFixedCountry ? (
          <Text style={[typography.body1Secondary, styles.prefix]}>
            {selectedPhoneLocale.phone_prefix}
          </Text>
        ) : (
          <StoreCountries />
        )
      }
    />
  );
}

/**
 * Kept apart from the field so that the countries are fetched only where one can be chosen; a
 * field with a fixed country never mounts this.
 */
function StoreCountries() {
  const dispatch = useAppDispatch();
  const { phoneLocales, selectedPhoneLocale, phoneLocaleError } = useAppSelector(({ App }) => App);
  useEffect(() => dispatch(appActions.fetchPhoneLocales()), [dispatch]);
  return (
    <CountryCodeSelector
      phoneLocales={phoneLocales}
      selectedPhoneLocale={selectedPhoneLocale}
      phoneLocaleError={phoneLocaleError}
      handleSelectedLocale={(entry) => dispatch(appActions.selectPhoneLocales(entry))}
    />
  );
}

const styles = StyleSheet.create({ prefix: { marginStart: 12, writingDirection: 'ltr' } });
