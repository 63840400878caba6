import { keyValueStore } from '@/core/storage/key-value-store';
import { SET_LOCALE } from '@/core/store/slices/locale';
import type { AppThunk } from '@/core/store/store';

export const setLocale =
  (locale?: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: SET_LOCALE, payload: locale });
  };

/** The language that somebody picks stays his on this device, and the server's when he signs in. */
export const chooseLocale =
  (locale: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await keyValueStore.set('APP_LOCALE', locale);
    await keyValueStore.set('LOCALE_SELECTED_LOCALLY', 'true');
    dispatch(setLocale(locale));
  };
