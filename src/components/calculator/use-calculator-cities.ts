/*
 * Loads a country's cities and settles which one is current. A picked city wins; until there is
 * one, the starting city is worked out on each render from the loaded list, so nothing has to be
 * copied into state when the answer arrives.
 */
import { useState } from 'react';

import { type CalculatorCity, GetCountryCities } from '@/core/calculator/calculator-api';
import { useAppSelector } from '@/core/store/hooks';
import { useFetched } from '@/core/utils/use-fetched';

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** The cities to choose from, and the chosen one: at first the selected car's, else the visitor's. */
export function useCalculatorCities(country: string) {
  // Kept from the first render, so a later change of the car or its city in the store doesn't move
  // the calculator.
  const [carCity] = useState(
    useAppSelector(({ App, ProgramDetails }) => ProgramDetails[`city${App.carId}`] ?? ''),
  );
  const appCity = useAppSelector(({ UserLocale }) => UserLocale.userSelectedLocale.APP_CITY ?? '');
  const [picked, pick] = useState<CalculatorCity>();
  const { data, status, reload } = useFetched(() => GetCountryCities(country), country);

  const cities = (data ?? [])
    .filter(({ name }) => !country || isSame(name, country))
    .flatMap(({ cities: all }) => all);
  const named = (text: string) =>
    cities.find(({ name, city_link_name }) => isSame(name, text) || isSame(city_link_name, text));

  function startingCity(): CalculatorCity | undefined {
    if (!data) return undefined;
    // A car's city that the list doesn't know gives no city, rather than the visitor's; `cityName`
    // still shows the car's own text.
    if (carCity) return named(carCity);
    if (appCity) return named(appCity) ?? { name: appCity, city_link_name: appCity };
    return cities[0];
  }

  const city = picked ?? startingCity();
  return { cities, city, cityName: city?.name ?? carCity, pickCity: pick, status, reload };
}
