import { supportedCountries } from '@/core/countries/supported-countries';
import { keyValueStore } from '@/core/storage/key-value-store';
import { SET_LOCALE } from '@/core/store/slices/locale';
import type { AppThunk } from '@/core/store/store';

import { getLangCodeFromLocale } from './language';

export const setLocale =
  (locale?: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: SET_LOCALE, payload: locale });
  };

/** The language that was chosen on this device. Whoever had Filipino reads English. */
export const applyStoredLocale = (): AppThunk<Promise<string>> => async (dispatch) => {
  const stored = await keyValueStore.get('APP_LOCALE');
  const locale = !stored || stored === 'fil_PH' ? 'en_IN' : stored;
  dispatch(setLocale(locale));
  return locale;
};

/** The language that somebody picks stays his on this device, and the server's when he signs in. */
export const chooseLocale =
  (locale: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await keyValueStore.set('APP_LOCALE', locale);
    await keyValueStore.set('LOCALE_SELECTED_LOCALLY', 'true');
    dispatch(setLocale(locale));
  };

/** The locale in which the app speaks one of the server's languages. */
export const localeOf = (language?: string): string =>
  supportedCountries.find(({ locale }) => getLangCodeFromLocale(locale) === language)?.locale ??
  'en_IN';

/** Until somebody picks a language on this device, a host reads the one that the server has for him. */
export const followServerLocale =
  (language?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isPicked = (await keyValueStore.get('LOCALE_SELECTED_LOCALLY')) === 'true';
    if (isPicked || !language) return;
    await keyValueStore.set('APP_LOCALE', localeOf(language));
    await dispatch(applyStoredLocale());
  };
