/*
 * Holds the label for choosing another car; `translate` finds `{name}` only if it is spelt so in
 * each language.
 */
import type { OwnText } from './types';

export const ownHomeScreen = {
  'change-car': {
    en: '{name}, choose another car',
    ar: '{name}، اختر سيارة أخرى',
    vi: '{name}, chọn xe khác',
    id: '{name}, pilih mobil lain',
    fil: '{name}, pumili ng ibang sasakyan',
    hi: '{name}, दूसरी कार चुनें',
  },
} satisfies Record<string, OwnText>;
