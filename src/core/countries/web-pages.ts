import { apiEndpoints } from '@/core/api/endpoints';
import type { PageSetting } from '@/core/config/types';
import type { RootState } from '@/core/store/store';

import { selectHostCountry } from './host-country';

/**
 * The page of the host's country in his language, else in English; India's English one where the
 * country has none, or where it isn't known yet who he is.
 */
const pageFor =
  (setting: PageSetting = '') =>
  (state: RootState): string => {
    if (typeof setting === 'string') return setting;
    const { locale = '' } = state.UserLocale.userSelectedLocale;
    const pages = locale ? setting[selectHostCountry(state)] : undefined;
    return pages?.[locale] ?? pages?.en ?? setting.India?.en ?? '';
  };

export const getFaqUrlByCountryLocale = pageFor(apiEndpoints.QEL_FAQ_URL);
export const getPolicyUrlByCountryLocale = pageFor(apiEndpoints.GET_POLICY_URL);
