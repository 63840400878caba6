import { SET_LOCALE } from '@/core/store/slices/locale';
import type { AppThunk } from '@/core/store/store';

export const setLocale =
  (locale?: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: SET_LOCALE, payload: locale });
  };
