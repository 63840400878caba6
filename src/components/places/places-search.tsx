/*
 * Draws the search field and the places found under it. The hook owns all state: typing, the
 * keyboard's search key and a press on a row go to it, and the text, list and busy marks come
 * back. No list yet draws nothing, an empty list draws a message, and a filled one draws rows.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Wheel } from '@/components/base/wheel';
import { Field } from '@/components/field/field';
import { Icon } from '@/components/icon/icon';
import type { PlaceSuggestion } from '@/core/geo/geo-api';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { type PlacesSearchOptions, usePlacesSearch } from './use-places-search';

/**
 * All but the label goes on to the hook as it is.
 */
export interface PlacesSearchProps extends PlacesSearchOptions {
  label?: string;
}

/** Finds a place by its name. */
export function PlacesSearch({ label = 'Parking Location', ...options }: PlacesSearchProps) {
  // `text` is the hook's, not the field's, so a choice can replace what was typed with the place's
  // title. `searching` puts a wheel in the field and `chosen` one in a row. The row is found by
  // identity, which works because `choose` keeps the very object from `places`.
  const { text, places, searching, chosen, type, submit, choose } = usePlacesSearch(options);
  return (
    <View>
      <Field
        label={label}
        value={text}
        onChangeText={type}
        autoFocus
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType="search"
        onSubmitEditing={submit}
        right={searching && <Busy />}
      />
      {places?.length === 0 && (
        <Text style={typography.body2Secondary} role="status">
          {translate('own', 'no-places')}
        </Text>
      )}
      {places?.map((place) => (
        <Row
          key={place.place_id}
          place={place}
          busy={place === chosen}
          onPress={() => void choose(place)}
        />
      ))}
    </View>
  );
}

/**
 * Shared by the field and the rows, so both waits look alike.
 */
const Busy = () => <Wheel style={styles.busy} />;

interface RowProps {
  place: PlaceSuggestion;
  /**
   * True from the press until the place's details have come or failed, unless a new search starts
   * first.
   */
  busy: boolean;
  onPress: () => void;
}

/**
 * The texts take the room left over, which keeps the wheel at the row's end.
 */
const Row = ({ place, busy, onPress }: RowProps) => (
  <Pressable
    role="button"
    aria-busy={busy}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Icon name="map-marker-outline" size={32} color={theme['color-icon-primary']} />
    <View style={styles.texts}>
      <Text style={typography.body2Default}>{place.title}</Text>
      {place.sub_title && <Text style={typography.captionSecondary}>{place.sub_title}</Text>}
    </View>
    {busy && <Busy />}
  </Pressable>
);

/**
 * `minHeight` rather than a fixed height lets a row grow with a long title.
 */
const styles = StyleSheet.create({
  busy: { marginHorizontal: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: theme['color-background-section'],
  },
  pressed: { backgroundColor: theme['color-background-section'] },
  texts: { flex: 1 },
});
