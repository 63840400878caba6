/*
 * Settings of the operator's editions, looked up by bundle identifier. The subscription editions
 * share one record, and some entries spread it and then override hosts or the tenant id; the
 * overrides must follow the spread, or it would overwrite them. The host app has its own record,
 * with its pages, chat hashes and some switches kept by country. Those keys must match the English
 * names in the supported countries, or lookups miss.
 */
import { settings } from './settings';
import type { PageSetting, PerCountry, TenantSettings } from './types';

const subscriptionEdition: TenantSettings = {
  VL_API_HOST: settings.vlApiHostStaging,
  SERVICE_API_HOST: settings.serviceApiHostTest,
  TENANT_ID: settings.tenantIdTest,
  POLICY_URL: `${settings.site}/subscription/policy`,
  FAQ_URL: `${settings.site}/subscription/faq`,
  GOOGLE_APP_ID: settings.googleAppId,
  prefixes: [settings.programmeSite, 'velmorasubscription://'],
  FRESHCHAT_CLIENT: settings.supportChatClient,
  FRESHCHAT_CLIENT_BOT_HASH: settings.supportChatBotSubscription,
  PRODUCT_NAME: 'Velmora',
  loginSessionExpiryDays: 30,
  showReferAndEarn: true,
  showLumapay: true,
  showSocialLogin: true,
  showBankDetails: true,
  showProgramDetails: true,
  showFAQ: true,
  showPolicies: true,
  showHelpAndSuport: true,
};

/**
 * Shared by several switches of the host app, so a change here moves them all together.
 */
const onlyIndia: PerCountry<boolean> = {
  India: true,
  Egypt: false,
  Philippines: false,
  Vietnam: false,
  Indonesia: false,
};

/** Country path, default city and own language of the host app's web pages. */
const webPages = {
  India: { path: 'in', city: 'hyderabad', language: 'hi' },
  Egypt: { path: 'eg', city: 'cairo', language: 'ar' },
  Philippines: { path: 'ph', city: 'manila', language: 'fil' },
  Vietnam: { path: 'vn', city: 'ho-chi-minh', language: 'vi' },
  Indonesia: { path: 'id', city: 'jakarta', language: 'id' },
};

/**
 * Gives each country a record of addresses by language code, so a reader picks the country first,
 * then the language, and can fall back to `en`.
 */
function hostPages(page: 'policy' | 'faq'): PageSetting {
  return Object.fromEntries(
    Object.entries(webPages).map(([country, { path, city, language }]) => {
      // For Egypt, `address('ar')` with page `faq` gives
      // `/eg/host/ar/faq?hideLayout=true&hidechatbot=true&city=cairo` after the site.
      const address = (code: string) =>
        `${settings.site}/${path}/host/${code}/${page}?hideLayout=true&hidechatbot=true&city=${city}`;
      // India has its pages in English only
      const own = country === 'India' ? 'en' : language;
      // India still gets an `hi` key, holding the same address as `en`, so a Hindi locale finds
      // its page without the fallback.
      return [country, { en: address('en'), [language]: address(own) }];
    }),
  );
}

/**
 * Debug is off in the record itself; a debug build gets a copy with it switched on.
 */
const hostApp: TenantSettings = {
  VL_API_HOST: settings.vlApiHost,
  SERVICE_API_HOST: settings.serviceApiHost,
  TENANT_ID: settings.tenantIdProduction,
  POLICY_URL: hostPages('policy'),
  FAQ_URL: hostPages('faq'),
  BANK_PAGE_URL: `${settings.site}/in/host/en/bank-verify?city=bangalore&isWebview=true`,
  PAN_PAGE_URL: `${settings.site}/in/host/en/pan-card?city=bangalore&isWebview=true`,
  GOOGLE_APP_ID_ANDROID: settings.googleAppIdAndroid,
  GOOGLE_APP_ID_IOS: settings.googleAppIdIos,
  prefixes: [`${settings.programmeSite}/pelio`, 'peliobyvelmora://'],
  FRESHCHAT_CLIENT: settings.supportChatClient,
  FRESHCHAT_CLIENT_BOT_HASH: {
    India: settings.supportChatBotIndia,
    Egypt: settings.supportChatBotEgypt,
    Philippines: settings.supportChatBotPhilippines,
    Vietnam: settings.supportChatBotVietnam,
    Indonesia: settings.supportChatBotIndonesia,
  },
  PRODUCT_NAME: 'Velmora Host',
  loginSessionExpiryDays: 30,
  isDebug: false,
  showReferAndEarn: true,
  showLumapay: false,
  showSocialLogin: true,
  showBankDetails: onlyIndia,
  showProgramDetails: true,
  showListingLocationDetails: onlyIndia,
  showNewScreen: onlyIndia,
  showFAQ: true,
  showPolicies: true,
  showHelpAndSuport: true,
};

/** The operator's editions by bundle identifier. */
export const operatorTenantConfigs: Record<string, TenantSettings> = {
  'com.velmora.qelflexi': subscriptionEdition,
  'com.velmora.qelflexistage': subscriptionEdition,
  'com.velmora.qelflexi.debug': {
    ...subscriptionEdition,
    VL_API_HOST: settings.vlApiHost,
    TENANT_ID: settings.tenantIdA,
  },
  'com.velmora.subscription': {
    ...subscriptionEdition,
    VL_API_HOST: settings.vlApiHost,
    SERVICE_API_HOST: settings.serviceApiHost,
    TENANT_ID: settings.tenantIdProduction,
  },
  'com.velmora.pelio': hostApp,
};
