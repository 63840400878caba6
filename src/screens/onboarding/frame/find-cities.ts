import type { CountryCities } from '@/core/locale/types';

type CountryGroup = NonNullable<CountryCities['cities']>[number];

/**
 * The countries with the cities whose name has the text. They lose their headings then: a search finds
 * few, and whoever searches knows the country.
 */
export function findCities(groups: CountryGroup[], text: string): CountryGroup[] {
  const wanted = text.trim().toLowerCase();
  if (!wanted) return groups;
  return groups
    .map(({ name, cities }) => ({
      name,
      cities: cities.filter((city) =>
        `${city.name}\n${city.city_link_name}`.toLowerCase().includes(wanted),
      ),
    }))
    .filter(({ cities }) => cities.length);
}
