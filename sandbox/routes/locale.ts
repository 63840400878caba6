/*
 * Lists countries with their cities, and reads or sets the language of a signed-in host.
 */
import { forHost } from '../server/for-host';
import type { Routes } from '../server/types';
import { countries } from '../worlds/cities';
import { picture } from '../worlds/content';

/**
 * The list stands outside forHost, so it also answers before anyone has signed in.
 */
export const localeRoutes: Routes = {
  'GET /country_cities': () => ({
    status: true,
    cities: countries.map(({ name, iso_code, cities }) => ({
      name,
      iso_code,
      flag_url: picture(`flag-${name.toLowerCase()}`),
      cities: cities.map(({ name: city, city_link_name }) => ({ name: city, city_link_name })),
    })),
  }),

  ...forHost({
    'GET /associates/get_locale': ({ host }) => ({ country: host.country, locale: host.locale }),
    'POST /associates/set_locale': ({ host, body }) => {
      // Changes the host in the world itself, so get_locale answers with it afterwards.
      host.locale = body.locale;
      return { status: true, message: 'Language saved' };
    },
  }),
};
