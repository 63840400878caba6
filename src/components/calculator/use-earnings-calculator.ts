/*
 * Holds the state behind the earnings calculator and works out the monthly range from it. The
 * city's link name keys the fetch of a table of makes and models, from which make, model and car
 * are chosen. Together with a sharing place, make and model key a second fetch, whose answer also
 * goes into the range. Choices come back through `handleDropdownChange`, which reports them as
 * events before storing them. Make and model are derived during render, with only the host's own
 * pick in state.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { GetEarningsData, GetEarningsDataV2 } from '@/core/calculator/calculator-api';
import { arrangeEarnings, type EarningsTable, monthlyEarnings } from '@/core/calculator/earnings';
import { getLangCodeFromLocale } from '@/core/locale/language';
import { useAppSelector } from '@/core/store/hooks';
import { useFetched } from '@/core/utils/use-fetched';

import { calculatorEvents, type CalculatorField } from './calculator-events';
import type { SelectionOption } from './item-selection';
import { useCalculatorCities } from './use-calculator-cities';
import { useSharingPlace } from './use-sharing-place';

export interface CalculatorOptions {
  /** The country when the host's own isn't known. */
  propCountry?: string;
  /** Hears the link name of every city that is shown. */
  cb?: (cityLinkName: string) => void;
  /** On the page before sign-in. */
  isOnboarding?: boolean;
}

/** The days' event waits until the host has stopped trying. */
const PAUSE = 500;

export function useEarningsCalculator({
  propCountry = '',
  cb,
  isOnboarding = false,
}: CalculatorOptions) {
  const language = getLangCodeFromLocale(useAppSelector(({ Locale }) => Locale.locale));
  const hostCountry = useAppSelector(({ UserLocale }) => UserLocale.userSelectedLocale.country);
  const country = hostCountry || propCountry;
  const events = calculatorEvents(isOnboarding);
  const [isAdvanced, setIsAdvanced] = useState(false);
  const [days, setDays] = useState(30);

  const { cities, city, cityName, pickCity, ...cityList } = useCalculatorCities(country);
  const linkName = city?.city_link_name;
  // An effect event calls the newest `cb`, so a parent that passes a new function on each render
  // doesn't hear the same city again; a changed link name is what sets it off.
  const tellCity = useEffectEvent((name: string) => cb?.(name));
  useEffect(() => {
    if (linkName) tellCity(linkName);
  }, [linkName]);

  // Outlives a single fetch, so that an answer without cars can hand out the same table object
  // again. A pick made in that table then stays valid too.
  const lastTable = useRef<EarningsTable>(undefined);
  const earnings = useFetched(async () => {
    const data = await GetEarningsData(linkName ?? '', language);
    // an answer without cars leaves those of the last one
    if (data.calculator_data.length) lastTable.current = arrangeEarnings(data);
    return { ...data, table: lastTable.current };
  }, linkName || undefined);
  const { table, currency = '', min_day = 1, max_day = 30 } = earnings.data ?? {};

  // a new table begins with its first make, a new make with its first model
  const [picked, setPicked] = useState<{ table?: EarningsTable; make: string; model?: string }>();
  const makes = [...(table?.makes.keys() ?? [])];
  // A pick counts only for the table object it was made in. When another table arrives the
  // comparison fails, and make and model fall back to the first ones without an effect to reset
  // them.
  const choice = picked?.table === table ? picked : undefined;
  const make = choice?.make ?? makes[0] ?? '';
  const models = table?.makes.get(make);
  // Picking a make stores no model, so this takes the first model of the new make. While there is
  // no table, `models` and `car` are undefined.
  const model = choice?.model ?? models?.keys().next().value ?? '';
  const car = models?.get(model);

  const { place, choosePlace } = useSharingPlace(events.locationRefused);
  // The key holds the place, make and model that the request is built from, so it changes with
  // each of them. It is undefined without a place or a model; the zeros only fill the coordinates
  // for the case without a place.
  const atPlace = useFetched(
    () =>
      GetEarningsDataV2({
        location_latitude: place?.latitude ?? 0,
        location_longitude: place?.longitude ?? 0,
        location_string: place?.address,
        brand_name: make,
        model_name: model,
      }),
    place && model ? JSON.stringify([place, make, model]) : undefined,
  );
  // A failed request counts as no answer, even if older data is still there: the range is then
  // worked out from the days and the car alone.
  const earningsAtPlace = atPlace.status.error ? undefined : atPlace.data;
  const range = monthlyEarnings(days, car, earningsAtPlace);

  // The conditions are checked when the timer fires, not when it starts: an answer for the place
  // that came in during the pause keeps the event from being sent.
  const reportDays = useEffectEvent(() => {
    if (!car || earningsAtPlace || isAdvanced) return;
    events.days(days, { city: cityName, make, model }, range);
  });
  // Each change of days or model clears the running timer. Going from 10 to 20 days in quick steps
  // thus sends one event, 500 ms after the last step, with 20 days.
  useEffect(() => {
    const timer = setTimeout(() => reportDays(), PAUSE);
    return () => clearTimeout(timer);
  }, [days, model]);

  const options = {
    brand: makes.map((value): SelectionOption => ({ value })),
    model: [...(models?.keys() ?? [])].map((value) => ({
      value,
      isTopEarner: table?.topEarnerModels.has(value),
      isHighDemand: table?.highDemandModels.has(value),
    })),
    city: cities.map(({ name, city_link_name }) => ({ value: name, city_link_name })),
  } satisfies Record<CalculatorField, SelectionOption[]>;

  return {
    country,
    chosen: { brand: make, model, city: cityName },
    options,
    earnings: earnings.data,
    currency,
    days: { value: days, min: min_day, max: max_day, set: setDays },
    range,
    /** Newer amounts are on their way. */
    isStale: earnings.status.isFetching || atPlace.status.isFetching,
    failed: Boolean(cityList.status.error || earnings.status.error),
    /** The car's city isn't one that the calculator knows. */
    needsCity: cities.length > 0 && !linkName,
    // The cities come first, because the city found among them can decide which earnings are
    // fetched.
    retry: () => (cityList.status.error ? cityList.reload() : earnings.reload()),
    car: car && {
      pricePerDay: car.price_per_day ?? 0,
      onRoadPrice: table?.onRoadPrices.get(model),
    },
    place,
    choosePlace,
    isAdvanced,
    handleDropdownChange(field: CalculatorField, option: SelectionOption) {
      const value = String(option.value);
      events.choice(field, value, isAdvanced);
      // The options were built from this same list, so the exact name finds its city. A name that
      // isn't there would clear the pick and bring back the starting city.
      if (field === 'city') pickCity(cities.find(({ name }) => name === value));
      if (field === 'brand') setPicked({ table, make: value });
      if (field === 'model') setPicked({ table, make, model: value });
    },
    handleCalcSwitch() {
      events.mode(!isAdvanced);
      setIsAdvanced(!isAdvanced);
    },
  };
}
