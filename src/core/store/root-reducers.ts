import { appReducer } from './slices/app';
import { i18nReducer } from './slices/locale';

/** Every slice of the tree, by its key. */
export const rootReducers = {
  App: appReducer,
  Locale: i18nReducer,
};
