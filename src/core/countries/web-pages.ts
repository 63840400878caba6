import { apiEndpoints } from '@/core/api/endpoints';
import type { PageSetting } from '@/core/config/types';
import type { RootState } from '@/core/store/store';

import { selectHostCountry } from './host-country';

/** The page of the host's country in his language; India's English one where there is none. */
const pageFor =
  (setting: PageSetting = '') =>
  (state: RootState): string => {
    if (typeof setting === 'string') return setting;
    const { locale = '' } = state.UserLocale.userSelectedLocale;
    return setting[selectHostCountry(state) ?? '']?.[locale] ?? setting.India?.en ?? '';
  };

export const getFaqUrlByCountryLocale = pageFor(apiEndpoints.QEL_FAQ_URL);
export const getPolicyUrlByCountryLocale = pageFor(apiEndpoints.GET_POLICY_URL);
