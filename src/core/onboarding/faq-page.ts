import { settings } from '@/core/config/settings';
import { getLangCodeFromLocale } from '@/core/locale/language';

const india = '/in/host/en/faq?city=hyderabad&hideLayout=true&hidechatbot=true';

const pages: Record<string, string> = {
  en: india,
  hi: india,
  ar: '/eg/host/ar/faq?hideLayout=true&hidechatbot=true&city=cairo',
  fil: '/ph/host/fil/faq?hideLayout=true&hidechatbot=true&city=manila',
  vi: '/vn/host/en/faq?hideLayout=true&hidechatbot=true&city=ho-chi-minh',
  id: '/id/host/id/faq?hideLayout=true&hidechatbot=true&city=jakarta',
};

/** The web page that answers the questions of visitors, who have no country yet, in their language. */
export const faqPageFor = (locale: string) =>
  settings.site + (pages[getLangCodeFromLocale(locale)] ?? india);
