/*
 * Keeps the locale, the text direction and a country code in the store. Both locale actions store
 * the locale as it came and work out the direction from its language part; neither touches
 * `country`, which has an action of its own.
 */
import { getDeviceLanguage, getLangCodeFromLocale, isLangRTL } from '@/core/locale/language';

import { sliceReducer } from '../slice';

export interface LocaleState {
  /** Language, underscore, region. */
  locale: string;
  layout: 'ltr' | 'rtl';
  country: string;
}

export const SET_LOCALE = 'SET_LOCALE';

const layoutOf = (language: string) => (isLangRTL(language) ? 'rtl' : 'ltr');

/** The region is always India here, whatever the device's own. */
function fromDevice() {
  const language = getLangCodeFromLocale(getDeviceLanguage() || 'en_IN');
  const current = language === 'in' ? 'id' : language; // the platform's older code for Indonesian
  return { locale: `${current}_IN`, layout: layoutOf(current) } as const;
}

export const i18nReducer = sliceReducer<LocaleState>(
  { locale: 'en_IN', layout: 'ltr', country: 'IN' },
  {
    // An empty payload means the device's language: one that reads as `in` is stored as `id_IN`.
    [SET_LOCALE]: (_, { payload }) =>
      payload
        ? { locale: payload, layout: layoutOf(getLangCodeFromLocale(payload)) }
        : fromDevice(),
    CHANGE_LOCALE: (_, { payload }) => ({
      locale: payload,
      layout: layoutOf(getLangCodeFromLocale(payload)),
    }),
    SET_COUNTRY: (_, { payload }) => ({ country: payload }),
  },
);
