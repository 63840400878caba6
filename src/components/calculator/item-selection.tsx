/*
 * Shows a search field above a list of options with one of them marked, either as tiles with
 * pictures or as rows with badges. Typing changes the field at once and the list a moment later,
 * when the debounced text reaches the filter. Both layouts get their props from the same helper,
 * so marking and choosing work alike in them. The component doesn't remember a choice: it passes
 * the option to the parent, which sends the new selection back as the placeholder.
 */
import { useState } from 'react';
import { FlatList, Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { buttonStyles } from '@/components/base/button-styles';
import { Field } from '@/components/field/field';
import { picture } from '@/components/pictures/picture';
import { useDebounced } from '@/core/utils/use-debounced';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

export interface SelectionOption {
  /** Shown, searched, and compared with the current selection. */
  value: string | number;
  /**
   * Used by tiles only. Without it, or with an empty one, the tile shows just its text.
   */
  image_url?: string;
  /**
   * This flag and the next one give a badge in a row; tiles leave them out. An option with both
   * gets both badges.
   */
  isHighDemand?: boolean;
  isTopEarner?: boolean;
}

interface Props<Option extends SelectionOption> {
  /** The form's field: makes and models of cars are tiles with their pictures. */
  field?: string;
  inputTitle: string;
  data: Option[];
  /** The current selection's value; empty when there is none. */
  placeholder: string | number;
  /**
   * Receives the option object from data itself, so extra fields of the caller's type are still
   * there.
   */
  handleSelection: (option: Option) => void;
}

const HighDemandIcon = picture('highDemand', 16);
const TopEarnerIcon = picture('coinsStack', 16);

/**
 * Keeps the order of the data. 'ED' finds 'Sedan' and drops 'Hatch', while 'OTHER' stays whatever
 * is typed; an empty text, or one of spaces only, keeps everything.
 */
const filterData = <Option extends SelectionOption>(data: Option[], typed: string) =>
  data.filter(({ value }) => {
    // Values may be numbers, such as the year 2020, so they become text before the comparison.
    const text = String(value).toLowerCase();
    // whoever finds nothing else can still choose this one
    return text === 'other' || text.includes(typed.trim().toLowerCase());
  });

/** A list to choose one from, which typing makes shorter. Its sheet doesn't scroll: it does itself. */
export function ItemSelection<Option extends SelectionOption>({
  field,
  inputTitle,
  data,
  placeholder,
  handleSelection,
}: Props<Option>) {
  const [typed, setTyped] = useState('');
  // Only the filter waits for 200 ms without typing. The field below takes the undelayed text, or
  // the letters would lag behind the keys.
  const shown = filterData(data, useDebounced(typed, 200));
  // Both sides are compared as text, so the number 2020 is marked for the placeholder '2020'.
  // Unlike the filter, this comparison minds upper and lower case.
  const choice = (option: Option) => ({
    option,
    chosen: String(option.value) === String(placeholder),
    onPress: () => handleSelection(option),
  });
  // The index keeps the keys apart when a value occurs twice.
  const keyOf = ({ value }: Option, index: number) => `${value} ${index}`;
  // Shared by both lists. With 'handled', a tap on an option counts at once while the keyboard is
  // open; by default the first tap would only close the keyboard.
  const list = {
    role: 'radiogroup',
    showsVerticalScrollIndicator: false,
    keyboardShouldPersistTaps: 'handled',
    style: styles.fill,
  } as const;
  // Tiles are all drawn together in a wrapping ScrollView, while the rows go through a FlatList,
  // which draws the first 20 and adds more as they are needed. The message for an empty result
  // stands above the list, which stays mounted.
  return (
    <View style={styles.fill}>
      <Field
        label={inputTitle}
        placeholder={String(placeholder)}
        value={typed}
        onChangeText={setTyped}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
      />
      {shown.length === 0 && (
        <Text style={typography.body2Secondary} role="status">
          {translate('own', 'nothing-found')}
        </Text>
      )}
      {field === 'car_brand' || field === 'car_model' ? (
        <ScrollView {...list} contentContainerStyle={styles.tiles}>
          {shown.map((option, index) => (
            <Tile key={keyOf(option, index)} {...choice(option)} />
          ))}
        </ScrollView>
      ) : (
        <FlatList
          {...list}
          data={shown}
          keyExtractor={keyOf}
          renderItem={({ item }) => <Row {...choice(item)} />}
          initialNumToRender={20}
        />
      )}
    </View>
  );
}

/**
 * What the choice helper returns: the press handler already knows its option and takes no
 * arguments.
 */
interface ChoiceProps {
  option: SelectionOption;
  chosen: boolean;
  onPress: () => void;
}

/**
 * The name grows to fill the line and so pushes the badges to the end; when they don't fit, they
 * wrap below it.
 */
const Row = ({ option, chosen, onPress }: ChoiceProps) => (
  <Pressable
    role="radio"
    aria-checked={chosen}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={[typography.title1Default, styles.value, chosen && styles.chosen]}>
      {option.value}
    </Text>
    {option.isHighDemand && (
      <View style={[styles.badge, styles.highDemand]}>
        <HighDemandIcon />
        <Text style={typography.captionTintedInfo}>{translate('calculator', 'high-demand')}</Text>
      </View>
    )}
    {option.isTopEarner && (
      <View style={[styles.badge, styles.topEarner]}>
        <TopEarnerIcon />
        <Text style={typography.captionTintedPrimary}>{translate('calculator', 'top-earner')}</Text>
      </View>
    )}
  </Pressable>
);

/**
 * The text is cut after two lines, but the label for screen readers always has the full value.
 */
const Tile = ({ option, chosen, onPress }: ChoiceProps) => (
  <Pressable
    role="radio"
    aria-checked={chosen}
    aria-label={String(option.value)}
    onPress={onPress}
    style={[buttonStyles.elevation, styles.tile, chosen && styles.chosenTile]}
  >
    {Boolean(option.image_url) && (
      <Image source={{ uri: option.image_url }} style={styles.picture} resizeMode="contain" />
    )}
    <Text style={[typography.captionDefault, styles.tileText]} numberOfLines={2}>
      {option.value}
    </Text>
  </Pressable>
);

/**
 * The fill style is on the outer view and on the list: it bounds the list by the sheet's height,
 * and without such a bound it would have nothing to scroll. The border of a tile is 2 wide whether
 * chosen or not, so marking one changes its colour and moves nothing.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: theme['color-background-section'],
  },
  pressed: { backgroundColor: theme['color-background-section'] },
  value: { flexGrow: 1 },
  chosen: { color: theme['color-background-primary'] },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
  },
  highDemand: { backgroundColor: theme['color-background-section-info'] },
  topEarner: { backgroundColor: theme['color-background-section-primary'] },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 12 },
  tile: {
    width: 100,
    height: 100,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: theme['color-background-section'],
    backgroundColor: theme['color-background-white'],
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosenTile: { borderColor: theme['color-icon-primary'] },
  picture: { width: 65, height: 65 },
  tileText: { textAlign: 'center' },
});
