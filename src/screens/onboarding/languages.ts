import { supportedCountries } from '@/core/countries/supported-countries';

/** What visitors can read the pages in. The Philippines read English. */
export const languages = supportedCountries.filter(({ name }) => name !== 'Philippines');
