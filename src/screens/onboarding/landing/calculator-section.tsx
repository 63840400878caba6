/*
 * Shows a car with what it earns, and lets the visitor swap the example for a car of his own. The
 * search hands a car back through onPick, which stores it and closes the search. The price is then
 * looked up again in the current list on every render, so it follows that list when it changes.
 * The info button measures where the amount stands, and that measurement is what opens the
 * tooltip.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/base/button';
import { picture } from '@/components/pictures/picture';
import type { CalculatorCar, SectionOf } from '@/core/onboarding/landing';
import type { useFetched } from '@/core/utils/use-fetched';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { CarSearch } from './car-search';
import { type Anchor, EarningsTooltip } from './earnings-tooltip';
import { useLandingEvents } from './use-landing-events';

const Info = picture('earningsInfo', 20);
const Search = picture('carSearch', 24);

/**
 * Derived from the hook's return type, so the screen and the search stay in step with whatever
 * useFetched gives.
 */
export type CalculatorCars = ReturnType<typeof useFetched<CalculatorCar[]>>;

interface Props {
  section: SectionOf<'earning_calculator'>;
  cars: CalculatorCars;
}

/** What cars earn: an example, until the visitor has found his own. */
export function CalculatorSection({ section: { title, earning_potential }, cars }: Props) {
  // The section may come without earning_potential; then there is neither an example nor an info
  // button.
  const { car_earnings_data: example, icon } = earning_potential ?? {};
  const [picked, setPicked] = useState<CalculatorCar>();
  const [isSearching, setIsSearching] = useState(false);
  // Doubles as the open state of the tooltip: undefined means closed.
  const [tooltip, setTooltip] = useState<Anchor>();
  const amount = useRef<View>(null);
  const isNarrow = useWindowDimensions().width < 360;
  const { report } = useLandingEvents();
  // in another city the same car earns something else
  const ownCar = cars.data?.find((car) => car.name === picked?.name) ?? picked;
  // The order of preference is the current list's entry, the car as it was picked, then the
  // section's example. If a car was picked at 100 and the list now says 120, 120 is shown; if the
  // list is loading or lacks the car, 100 stays.
  const { name, price_string } = ownCar ?? example ?? {};

  return (
    <View style={styles.section}>
      <Text role="heading" style={[typography.title1Default, styles.centred]}>
        {title}
      </Text>
      <View ref={amount} style={styles.amount}>
        <Text style={[typography[isNarrow ? 'h6Default' : 'h5Default'], styles.price]}>
          {price_string}
        </Text>
        {icon?.tool_tip?.text && (
          <Button
            accessibilityLabel={translate('own', 'how-calculated')}
            borderless
            style={styles.info}
            onPress={() => {
              report('calculator_tooltip');
              // The position is measured at each press, because scrolling moves the amount within
              // the window. The result arrives in a callback, so the tooltip opens slightly after
              // the press. An amount at top 200 with height 32 gives an anchor from 200 to 232.
              amount.current?.measureInWindow((x, top, width, height) =>
                setTooltip({ top, bottom: top + height }),
              );
            }}
          >
            <Info />
          </Button>
        )}
      </View>
      <Button
        accessibilityLabel={`${translate('new-onboarding-landing', 'search-your-car')}: ${name}`}
        style={styles.car}
        onPress={() => {
          report('calculator_search_clicked');
          setIsSearching(true);
        }}
      >
        <Text style={[typography.body2Default, styles.name]}>{name}</Text>
        <Search />
      </Button>

      <EarningsTooltip
        anchor={tooltip}
        text={icon?.tool_tip?.text}
        onClose={() => {
          report('calculator_tooltip_closed');
          setTooltip(undefined);
        }}
      />
      <CarSearch
        isOpen={isSearching}
        cars={cars}
        onClose={() => setIsSearching(false)}
        onPick={(car) => {
          // Reports the price from the entry that was pressed, before it becomes the picked car.
          report('calculator_car_searched_and_selected', {
            metadata1: car.name,
            metadata2: car.price_string,
          });
          setPicked(car);
          setIsSearching(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    marginHorizontal: 16,
    marginBottom: 32,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme['color-border'],
    backgroundColor: theme['color-background-section-info'],
  },
  centred: { textAlign: 'center' },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  price: { flexShrink: 1, textAlign: 'center' },
  info: { width: 44, justifyContent: 'center' },
  car: {
    columnGap: 12,
    minHeight: 52,
    marginTop: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme['color-icon-inactive'],
    backgroundColor: theme['color-background-white'],
  },
  name: { flex: 1, fontSize: 16, lineHeight: 24 },
});
