import { keyValueStore } from '@/core/storage/key-value-store';
import { SET_LOCALE } from '@/core/store/slices/locale';
import type { AppThunk } from '@/core/store/store';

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
