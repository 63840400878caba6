import { ScrollView } from 'react-native';

import { supportedCountries } from '@/core/countries/supported-countries';
import { useAppSelector } from '@/core/store/hooks';

import { ChoiceRow } from './choice-row';

/** The Philippines read English. */
export const languages = supportedCountries.filter(({ name }) => name !== 'Philippines');

export function LanguagePicker({ onPick }: { onPick: (locale: string) => void }) {
  const chosen = useAppSelector(({ Locale }) => Locale.locale);
  return (
    <ScrollView role="radiogroup">
      {languages.map(({ country, locale }) => (
        <ChoiceRow
          key={locale}
          label={country}
          isChosen={locale === chosen}
          onPress={() => onPick(locale)}
        />
      ))}
    </ScrollView>
  );
}
