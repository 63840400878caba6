/*
 * Lists the languages as rows, marks the one whose locale is in the store, and hands a picked
 * locale to the parent.
 */
import { ScrollView } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';

import { languages } from '../languages';

import { ChoiceRow } from './choice-row';

export function LanguagePicker({ onPick }: { onPick: (locale: string) => void }) {
  // Locales are compared exactly, unlike the names of cities.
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
