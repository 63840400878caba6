/*
 * Offers a button for each entry of languages and marks the one whose locale equals the store's. A
 * press dispatches chooseLocale; the bar keeps no choice of its own, so the mark moves once
 * Locale.locale changes in the store.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/base/button';
import { Icon } from '@/components/icon/icon';
import { chooseLocale } from '@/core/locale/locale-actions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { languages } from '../languages';

export function LanguageBar() {
  const dispatch = useAppDispatch();
  // Compared with each locale for aria-pressed as well as for the text style, so what is read out
  // and what is seen mark the same language.
  const chosen = useAppSelector(({ Locale }) => Locale.locale);
  return (
    <View role="group" aria-label={translate('drawer', 'language')} style={styles.bar}>
      <Icon name="translate" />
      {languages.map(({ country, locale }) => (
        <Button
          key={locale}
          title={country}
          aria-pressed={locale === chosen}
          onPress={() => void dispatch(chooseLocale(locale))}
          textStyle={typography[locale === chosen ? 'body2TintedPrimary' : 'body2Secondary']}
          style={styles.language}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  language: { minWidth: 44, justifyContent: 'center', paddingHorizontal: 8 },
});
