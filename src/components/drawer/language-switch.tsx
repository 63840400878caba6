/*
 * Offers English and, when the host's country is a supported one, that country's language, with
 * the one in use marked. The mark comes from comparing two entries of the supported countries: the
 * one with the store's locale and the one of the host's country. A press dispatches the locale
 * first, and then restarts the app where the change of direction doesn't already do so.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { Icon } from '@/components/icon/icon';
import { selectHostCountry } from '@/core/countries/host-country';
import { findCountry, supportedCountries } from '@/core/countries/supported-countries';
import { getLangCodeFromLocale, isLangRTL } from '@/core/locale/language';
import { chooseLocale } from '@/core/locale/locale-actions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { app } from '@/platform/app';
import { layoutDirection } from '@/platform/layout-direction';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

/**
 * The first supported country with an English locale. The list has to hold one, as the English
 * button reads its locale on every render.
 */
const english = supportedCountries.find(({ locale }) => locale.startsWith('en_'))!;

/** English, or the language of the host's country. */
export function LanguageSwitch() {
  const dispatch = useAppDispatch();
  const current = useAppSelector(({ Locale }) => Locale.locale);
  const country = useAppSelector(selectHostCountry);
  const own = findCountry(country);
  const shown = supportedCountries.find(({ locale }) => locale === current);

  async function choose(locale: string) {
    // The Philippine button leads to English: pressing it stores 'en_IN', and 'fil_PH' never
    // reaches the store from here.
    const chosen = locale === 'fil_PH' ? 'en_IN' : locale;
    // Awaited, so that the restart below can't overtake the choice.
    await dispatch(chooseLocale(chosen));
    // a new direction of reading restarts the app by itself, and once is enough
    const turns = isLangRTL(getLangCodeFromLocale(chosen)) !== layoutDirection.isRightToLeft();
    // Choosing 'en_IN' in an app read from left to right gives false !== false, so nothing turns
    // and the restart happens here, except for hosts in Egypt.
    if (!turns && country !== 'Egypt') await app.restart();
  }

  /** India's two languages belong to one country, so that neither is marked there. */
  const isOwnShown = shown?.name === own?.name;
  // The English button asks with 'India' and is marked when the current language is not the host
  // country's own; the other button is marked when it is. In Egypt with 'en_IN', isOwnShown is
  // false: English gives true !== false, marked, and Arabic false !== false, unmarked. If either
  // entry isn't found, nothing is marked.
  const isMarked = (of: string) => Boolean(shown && own) && (of === 'India') !== isOwnShown;

  // Called as a plain function, not drawn as a component, which would be a new type on each render
  // and mount the buttons again.
  const button = (title: string, marked: boolean, locale: string) => (
    <Button
      type="opacity"
      title={title}
      aria-selected={marked}
      testID={`drawer-language-${locale}`}
      textStyle={typography.body1Default}
      style={[styles.button, marked && styles.marked]}
      onPress={() => void choose(locale)}
    />
  );
  return (
    <View style={styles.row}>
      <Icon name="web" color={theme['color-text-default']} />
      <View style={styles.choice}>
        <Text style={[typography.body1Default, styles.title]}>
          {translate('drawer', 'language')}
        </Text>
        <View style={styles.buttons}>
          {button('EN', isMarked('India'), english.locale)}
          {own ? button(own.country, isMarked(country), own.locale) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * Each button has its border of 2 from the start, transparent until marked, so that marking one
 * moves nothing.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    minHeight: 52,
    paddingHorizontal: 20,
  },
  choice: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  title: { flexGrow: 1, marginStart: 0 },
  buttons: { flexDirection: 'row', columnGap: 12 },
  button: {
    minWidth: 44,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  marked: { borderColor: theme['color-text-secondary'] },
});
