/**
 * The build's settings (see .env.example). Each is written out in full, because the bundler puts
 * the value in the place of the whole expression.
 */
export const settings = {
  vlApiHost: process.env.EXPO_PUBLIC_VL_API_HOST ?? '',
  vlApiHostStaging: process.env.EXPO_PUBLIC_VL_API_HOST_STAGING ?? '',
  serviceApiHost: process.env.EXPO_PUBLIC_SERVICE_API_HOST ?? '',
  serviceApiHostTest: process.env.EXPO_PUBLIC_SERVICE_API_HOST_TEST ?? '',
  serviceApiHostKr: process.env.EXPO_PUBLIC_SERVICE_API_HOST_KR ?? '',
  countryCitiesUrl: process.env.EXPO_PUBLIC_COUNTRY_CITIES_URL ?? '',
  site: process.env.EXPO_PUBLIC_SITE ?? '',
  programmeSite: process.env.EXPO_PUBLIC_PROGRAMME_SITE ?? '',
  tenantIdA: process.env.EXPO_PUBLIC_TENANT_ID_A ?? '',
  tenantIdTest: process.env.EXPO_PUBLIC_TENANT_ID_TEST ?? '',
  tenantIdProduction: process.env.EXPO_PUBLIC_TENANT_ID_PRODUCTION ?? '',
  googleAppId: process.env.EXPO_PUBLIC_GOOGLE_APP_ID ?? '',
  googleAppIdAndroid: process.env.EXPO_PUBLIC_GOOGLE_APP_ID_ANDROID ?? '',
  googleAppIdIos: process.env.EXPO_PUBLIC_GOOGLE_APP_ID_IOS ?? '',
  supportChatClient: process.env.EXPO_PUBLIC_SUPPORT_CHAT_CLIENT ?? '',
  supportChatBotKr: process.env.EXPO_PUBLIC_SUPPORT_CHAT_BOT_KR ?? '',
  supportChatBotSubscription: process.env.EXPO_PUBLIC_SUPPORT_CHAT_BOT_SUBSCRIPTION ?? '',
  supportChatBotIndia: process.env.EXPO_PUBLIC_SUPPORT_CHAT_BOT_INDIA ?? '',
  supportChatBotEgypt: process.env.EXPO_PUBLIC_SUPPORT_CHAT_BOT_EGYPT ?? '',
  supportChatBotPhilippines: process.env.EXPO_PUBLIC_SUPPORT_CHAT_BOT_PHILIPPINES ?? '',
  supportChatBotVietnam: process.env.EXPO_PUBLIC_SUPPORT_CHAT_BOT_VIETNAM ?? '',
  supportChatBotIndonesia: process.env.EXPO_PUBLIC_SUPPORT_CHAT_BOT_INDONESIA ?? '',
};
