/*
 * Shows the selected country's phone prefix as a button and, when that is pressed, a modal list to
 * choose another from. The selection belongs to the parent: this component only holds whether the
 * list is open, and reports a choice through `handleSelectedLocale`. On mounting it also reports
 * the first country, if the list has one by then.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import { Icon } from '@/components/icon/icon';
import type { PhoneLocale } from '@/core/app/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

interface Props {
  phoneLocales?: PhoneLocale[];
  selectedPhoneLocale?: Partial<PhoneLocale>;
  handleSelectedLocale: (entry: PhoneLocale) => void;
  /** The countries couldn't be had: the selected one stays. */
  phoneLocaleError?: boolean;
  codeTextStyles?: StyleProp<TextStyle>;
}

/** The country's prefix inside a phone field; pressed, it lists the others. */
export function CountryCodeSelector({
  phoneLocales = [],
  selectedPhoneLocale = {},
  handleSelectedLocale,
  phoneLocaleError = false,
  codeTextStyles = typography.body1Default,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const { country, phone_prefix } = selectedPhoneLocale;

  // An effect event reads the props of the latest render without being a dependency, so the effect
  // below can keep its empty list and run on mounting only. With no countries at that moment
  // nothing is reported, and entries that arrive later don't run it again.
  const selectFirst = useEffectEvent(() => {
    if (phoneLocales.length) handleSelectedLocale(phoneLocales[0]);
  });
  useEffect(() => selectFirst(), []);

  // Without a prefix there is nothing to show or press. The effect above is registered before this
  // return, so it runs even when nothing is drawn.
  if (!phone_prefix) return null;
  return (
    <>
      <Button
        onPress={() => setIsOpen(true)}
        disabled={phoneLocaleError}
        accessibilityLabel={`${translate('login', 'please-select-country')}: ${country} ${phone_prefix}`}
        style={styles.code}
      >
        <Text style={[codeTextStyles, styles.prefix]}>{phone_prefix}</Text>
        {!phoneLocaleError && <Icon name="chevron-down" size={18} />}
      </Button>
      <ActionModal
        isModalVisible={isOpen}
        closeModal={() => setIsOpen(false)}
        title={translate('login', 'please-select-country')}
      >
        {phoneLocales.map((entry) => (
          <Button
            key={entry.country}
            aria-selected={entry.country === country}
            onPress={() => {
              // The entry is reported whole, even when it is the current one. The prefix on the
              // button changes only once the parent passes the new selection back.
              setIsOpen(false);
              handleSelectedLocale(entry);
            }}
            style={styles.country}
          >
            <View style={styles.flag}>
              {entry.flag_url ? (
                <Image source={{ uri: entry.flag_url }} alt="" style={styles.flagPicture} />
              ) : null}
            </View>
            <Text style={[typography.body1Default, styles.name]}>
              {`(${entry.phone_prefix}) ${entry.country}`}
            </Text>
            {entry.country === country && <Icon name="check" color={theme['color-icon-primary']} />}
          </Button>
        ))}
      </ActionModal>
    </>
  );
}

/**
 * The fixed writing direction keeps the plus in front of the digits in right-to-left languages.
 * The flag's box has its size with or without a picture, so the names line up.
 */
const styles = StyleSheet.create({
  code: { paddingStart: 8, paddingEnd: 4, minWidth: 44, gap: 2 },
  prefix: { marginStart: 0, writingDirection: 'ltr' },
  country: {
    minHeight: 56,
    gap: 12,
    borderBottomWidth: 1,
    borderColor: theme['color-border'],
  },
  flag: { width: 40, height: 30 },
  flagPicture: { width: 40, height: 30, borderRadius: 4 },
  name: { flex: 1, marginStart: 0 },
});
