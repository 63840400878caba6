/*
 * Holds the loading label in six languages, to be spread into `ownTexts`.
 */
import type { OwnText } from './types';

export const ownCommon = {
  loading: {
    en: 'Loading',
    ar: 'جارٍ التحميل',
    vi: 'Đang tải',
    id: 'Memuat',
    fil: 'Naglo-load',
    hi: 'लोड हो रहा है',
  },
} satisfies Record<string, OwnText>;
