import { forHost } from '../server/for-host';
import type { Routes } from '../server/types';
import { picture } from '../worlds/content';

const cities: [country: string, iso: string, cities: string[]][] = [
  [
    'India',
    'IN',
    ['Bangalore', 'Chennai', 'Delhi NCR', 'Hyderabad', 'Kolkata', 'Mumbai', 'Pune', 'Vijayawada'],
  ],
  ['Egypt', 'EG', ['Cairo', 'Alexandria']],
  ['Indonesia', 'ID', ['Jakarta', 'Bali']],
  ['Vietnam', 'VN', ['Ho Chi Minh City', 'Hanoi']],
  ['Philippines', 'PH', ['Manila']],
];

export const localeRoutes: Routes = {
  'GET /country_cities': () => ({
    status: true,
    cities: cities.map(([name, iso_code, names]) => ({
      name,
      iso_code,
      flag_url: picture(`flag-${name.toLowerCase()}`),
      cities: names.map((city) => ({
        name: city,
        city_link_name: city.toLowerCase().replace(/ /g, '-'),
      })),
    })),
  }),

  ...forHost({
    'GET /associates/get_locale': ({ host }) => ({ country: host.country, locale: host.locale }),
    'POST /associates/set_locale': ({ host, body }) => {
      host.locale = body.locale;
      return { status: true, message: 'Language saved' };
    },
  }),
};
