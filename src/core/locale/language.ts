import { device } from '@/platform/device';

/** Right-to-left languages. */
export const supportedLocalesRTL = new Set(['ar']);

/** The text before the first underscore: "en_IN" gives "en". */
export const getLangCodeFromLocale = (locale = '') => locale.split('_')[0];

export const isLangRTL = (lang: string) => supportedLocalesRTL.has(lang);

export const getDeviceLanguage = () => device.locale();
