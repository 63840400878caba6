/*
 * Lets the visitor search for a city and pick it from a list grouped by country. The countries and
 * the state of their loading come from the store, while the typed text lives here. That text goes
 * through a delay and then through findCities, and the groups left over become the rows. A pick is
 * handed to the parent, which stores it.
 */
import { Fragment, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Field } from '@/components/field/field';
import { ResourceView } from '@/components/resource-view/resource-view';
import { userLocaleActions } from '@/core/locale/user-locale-actions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useDebounced } from '@/core/utils/use-debounced';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { ChoiceRow } from './choice-row';
import { findCities } from './find-cities';
import type { City } from './use-visitor-city';

interface Props {
  cityName: string;
  /**
   * The country is the name of the group that the city was found in.
   */
  onPick: (city: City, country: string) => void;
}

/**
 * The row that matches cityName is marked, whatever the case of the letters: "BANGALORE" marks
 * "Bangalore". It has to be the name shown, not the link name.
 */
export function CityPicker({ cityName, onPick }: Props) {
  const dispatch = useAppDispatch();
  const { countries, isFetchingCities, citiesError } = useAppSelector((state) => state.UserLocale);
  const [text, setText] = useState('');
  // The field shows each letter at once, but the list follows the delayed text, so it isn't
  // filtered anew at every key. Until the cities are loaded, the groups are empty.
  const groups = findCities(countries.cities ?? [], useDebounced(text, 300));
  // Groups from a search have no iso_code, which is why their headings vanish. A tap on a row
  // counts even while the keyboard is open. A failed retry is swallowed here, as the error shown
  // is the one in the store.
  return (
    <>
      <Field
        label="Search City"
        value={text}
        onChangeText={setText}
        maxLength={200}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
      />
      <ResourceView
        status={{ isFetching: isFetchingCities, error: citiesError }}
        hasData={Boolean(countries.cities)}
        onRetry={() => void dispatch(userLocaleActions.getCountryCities()).catch(() => {})}
      >
        <ScrollView
          role="radiogroup"
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          contentContainerStyle={styles.end}
        >
          {groups.map(({ name: country, iso_code, flag_url, cities }) => (
            <Fragment key={country}>
              {iso_code && (
                <View style={styles.country}>
                  <Image source={{ uri: flag_url }} style={styles.flag} />
                  <Text role="heading" style={typography.title1Default}>
                    {country}
                  </Text>
                </View>
              )}
              {cities.map((city) => (
                <ChoiceRow
                  key={city.city_link_name}
                  label={city.name}
                  isChosen={city.name.toLowerCase() === cityName.toLowerCase()}
                  onPress={() => onPick(city, country)}
                />
              ))}
            </Fragment>
          ))}
          {!groups.length && (
            <Text role="status" style={[typography.body2Secondary, styles.nothing]}>
              {translate('own', 'no-city-found')}
            </Text>
          )}
        </ScrollView>
      </ResourceView>
    </>
  );
}

/** Of the sheet: the list runs to its edge. */
const PADDING = 20;

/**
 * The negative margin of 20 pulls the list over the sheet's padding, and the same padding inside
 * lets the last row scroll clear of the edge.
 */
const styles = StyleSheet.create({
  list: { marginBottom: -PADDING },
  end: { paddingBottom: PADDING },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingTop: 12,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderColor: theme['color-border'],
  },
  flag: { width: 28, height: 20, borderRadius: 3 },
  nothing: { paddingVertical: 20, textAlign: 'center' },
});
