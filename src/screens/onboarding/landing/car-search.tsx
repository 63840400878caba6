/*
 * Lets the visitor find a car by part of its name, inside a modal. Typed text passes through three
 * stages: the raw text in the field, a debounced copy, and the last copy that was long enough to
 * search with. Only that last one filters the list and is reported. The filtering happens here on
 * cars already fetched, so typing sends no request for cars.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Field } from '@/components/field/field';
import { ResourceView } from '@/components/resource-view/resource-view';
import type { CalculatorCar } from '@/core/onboarding/landing';
import { useDebounced } from '@/core/utils/use-debounced';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import type { CalculatorCars } from './calculator-section';
import { useLandingEvents } from './use-landing-events';

interface Props {
  isOpen: boolean;
  cars: CalculatorCars;
  onPick: (car: CalculatorCar) => void;
  onClose: () => void;
}

/**
 * The modal takes 60% of the window's height, 480 of 800 for example. Its own scrolling is
 * switched off because the results below the field have a ScrollView.
 */
export function CarSearch({ isOpen, onClose, ...search }: Props) {
  const { height } = useWindowDimensions();
  return (
    <ActionModal
      isModalVisible={isOpen}
      closeModal={onClose}
      popup_height={height * 0.6}
      label={translate('new-onboarding-landing', 'search-your-car')}
      scrolls={false}
    >
      <Search {...search} />
    </ActionModal>
  );
}

/** Shorter texts find too much. */
const SHORTEST = 3;

function Search({ cars, onPick }: Pick<Props, 'cars' | 'onPick'>) {
  const [text, setText] = useState('');
  // Waits for a pause of 300 ms, so that a word typed quickly is searched and reported once and
  // not letter by letter.
  const wanted = useDebounced(text, 300);
  const [searched, setSearched] = useState('');
  // Setting state while rendering makes React render again at once; the comparison with searched
  // is what ends the loop. Shorter texts leave searched alone: after "swift" is cut back to "sw",
  // the results for the last longer text remain.
  if (wanted.length >= SHORTEST && wanted !== searched) setSearched(wanted);
  // Undefined means that nothing was searched or the cars are not there yet, while an empty list
  // means that nothing matched. Only the empty list brings up the text about no car found.
  const found = searched
    ? cars.data?.filter(({ name }) => name.toLowerCase().includes(searched.toLowerCase()))
    : undefined;

  const { report } = useLandingEvents();
  // An effect event reads the latest report function without being a dependency. The effect
  // therefore runs when searched changes, not whenever the hook returns a new function.
  const reportSearch = useEffectEvent(() => report('calculator_input', { metadata1: searched }));
  useEffect(() => {
    if (searched) reportSearch();
  }, [searched]);

  // With "handled", a tap on a row picks the car even while the keyboard is open, instead of just
  // closing the keyboard.
  return (
    <>
      <Field
        label={translate('new-onboarding-landing', 'search-your-car')}
        hint={text.length < SHORTEST ? translate('own', 'three-letters') : undefined}
        value={text}
        onChangeText={setText}
        maxLength={200}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
      />
      <ResourceView status={cars.status} hasData={Boolean(cars.data)} onRetry={cars.reload}>
        <ScrollView keyboardShouldPersistTaps="handled">
          {found?.map((car) => (
            <Pressable
              key={car.name}
              role="button"
              onPress={() => onPick(car)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <Text style={typography.body2Default}>{car.name}</Text>
            </Pressable>
          ))}
          {found?.length === 0 && (
            <Text role="status" style={[typography.body2Secondary, styles.nothing]}>
              {translate('own', 'no-car-found')}
            </Text>
          )}
        </ScrollView>
      </ResourceView>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: 48,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: theme['color-background-section'],
  },
  pressed: { backgroundColor: theme['color-background-section'] },
  nothing: { paddingVertical: 16 },
});
