import { list, record, text, type Read } from '@/core/api/read';

export interface ServerLocale {
  /** A country's English name, in any letter case: read it through `selectHostCountry`. */
  country?: string;
  /** A language code. */
  locale?: string;
  /** Before sign-in: the city's link name, whether no position has told it, and its country. */
  APP_CITY?: string;
  APP_CITY_SELECTED_LOCALLY?: boolean;
  APP_COUNTRY?: string;
  /** What visitors call the city, and whether one has picked it: the usual city is nobody's choice. */
  APP_CITY_NAME?: string;
  APP_CITY_PICKED?: boolean;
}

const city = record({ name: text, city_link_name: text }, 'name', 'city_link_name');

const country = record(
  { name: text, iso_code: text, flag_url: text, cities: list(city, 'name') },
  'name',
);

/** The countries that we serve, each with its cities. */
export const countryCities = list(country, 'name');

export interface CountryCities {
  cities?: Read<typeof countryCities>;
}
