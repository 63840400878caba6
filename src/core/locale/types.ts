export interface ServerLocale {
  /** A country's English name, in any letter case: read it through `selectHostCountry`. */
  country?: string;
  /** A language code. */
  locale?: string;
  /** Before sign-in: the city's link name, whether it was picked by hand, and its country. */
  APP_CITY?: string;
  APP_CITY_SELECTED_LOCALLY?: boolean;
  APP_COUNTRY?: string;
}

interface CountryWithCities {
  name: string;
  iso_code: string;
  flag_url?: string;
  cities: { name: string; city_link_name: string }[];
}

export interface CountryCities {
  /** One entry per country, each with its own cities. */
  cities?: CountryWithCities[];
}
