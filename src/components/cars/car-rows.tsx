/*
 * Lists cars as radio rows and brings the one selected in the store into view while the list
 * appears. The selected car's position decides both how many rows are rendered at first and where
 * to scroll. A press only hands the id to the caller; the mark moves when the store changes.
 */
import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { type Id, sameId } from '@/core/api/read';
import type { HostCar } from '@/core/cars/types';
import { useAppSelector } from '@/core/store/hooks';
import { typography } from '@/theme/typography';

import { CarItemNew, isInactive } from './car-item-new';

interface Props {
  /**
   * Already filtered by the caller, so positions refer to this list and not to the store's.
   */
  cars: HostCar[];
  header: ReactElement | null;
  /** Keeps the last car free of the window's lower edge. */
  foot: number;
  whenEmpty?: string;
  onPick: (carId: Id) => void;
}

/** The cars to choose from, with the selected one in the middle when they appear. */
export function CarRows({ cars, header, foot, whenEmpty, onPick }: Props) {
  const selected = useAppSelector(({ App }) => App.carId);
  const list = useRef<FlatList<HostCar>>(null);
  // It is -1 when the selected car isn't among the rows, and nothing is scrolled then. Position 14
  // makes the first batch 24 rows, so the selected one is in it with nine after it; -1 gives the
  // minimum of 10.
  const position = cars.findIndex(({ id }) => sameId(id, selected));

  // the rows' heights become known one after the other, while the sheet still rises
  const rising = useRef(true);
  // Ends the scrolling half a second after mounting. The flag is a ref, so clearing it redraws
  // nothing.
  useEffect(() => {
    const risen = setTimeout(() => (rising.current = false), 500);
    return () => clearTimeout(risen);
  }, []);
  // Runs whenever the content's size changes. Once the time is up it does nothing, so a search or
  // the host's own scrolling isn't overruled.
  const showSelected = () => {
    if (!rising.current || position < 0) return;
    // Without known row heights the list can't reach a row that isn't measured yet, and calls
    // `onScrollToIndexFailed`. The empty handler lets that pass, as the next change of size tries
    // again.
    list.current?.scrollToIndex({ index: position, viewPosition: 0.5, animated: false });
  };
  // A car without an id still gets a key, from its license or else its index, but pressing it
  // picks nothing.
  return (
    <FlatList
      ref={list}
      role="radiogroup"
      data={cars}
      keyExtractor={({ id, license }, index) => String(id ?? license ?? index)}
      renderItem={({ item: car }) => (
        <Button
          disabled={isInactive(car)}
          onPress={() => car.id && onPick(car.id)}
          accessibilityRole="radio"
          aria-checked={sameId(car.id, selected)}
        >
          <CarItemNew car={car} isCurrent={sameId(car.id, selected)} />
        </Button>
      )}
      initialNumToRender={Math.max(10, position + 10)}
      onContentSizeChange={showSelected}
      onScrollToIndexFailed={() => {}}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header}
      ListEmptyComponent={<Text style={[typography.body2Secondary, styles.none]}>{whenEmpty}</Text>}
      ListFooterComponent={<View style={{ height: foot }} />}
    />
  );
}

const styles = StyleSheet.create({
  none: { padding: 24, textAlign: 'center' },
});
