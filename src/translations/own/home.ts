/*
 * Holds the label that offers more information, which `translate` finds in the section `own`.
 */
import type { OwnText } from './types';

export const ownHome = {
  'more-information': {
    en: 'More information',
    ar: 'مزيد من المعلومات',
    vi: 'Thông tin thêm',
    id: 'Informasi selengkapnya',
    fil: 'Karagdagang impormasyon',
    hi: 'और जानकारी',
  },
} satisfies Record<string, OwnText>;
