import type { RootState } from '@/core/store/store';

import { findCountry } from './supported-countries';

/**
 * The host's country as `supportedCountries` spells it, India until the server has told. Whatever is
 * kept by country is looked up with this name.
 */
export function selectHostCountry({ UserLocale }: RootState): string {
  const { country } = UserLocale.userSelectedLocale;
  return findCountry(country)?.name ?? (country || 'India');
}
