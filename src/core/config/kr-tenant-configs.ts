/*
 * Settings of the car maker's editions, looked up by bundle identifier. Both identifiers share one
 * object, so a change to it reaches both.
 */
import { settings } from './settings';
import type { TenantSettings } from './types';

/**
 * The policy and FAQ pages are plain strings here, so readers get the same page for every country
 * and language.
 */
const krEdition: TenantSettings = {
  VL_API_HOST: settings.vlApiHost,
  SERVICE_API_HOST: settings.serviceApiHostKr,
  TENANT_ID: settings.tenantIdA,
  POLICY_URL: `${settings.site}/kr/policy`,
  FAQ_URL: `${settings.site}/kr/faq`,
  GOOGLE_APP_ID: settings.googleAppId,
  prefixes: ['', '', ''],
  FRESHCHAT_CLIENT: settings.supportChatClient,
  FRESHCHAT_CLIENT_BOT_HASH: settings.supportChatBotKr,
  PRODUCT_NAME: 'DU Vizev Uzizov Idazedaruvir',
  loginSessionExpiryDays: 30,
  showReferAndEarn: false,
  showLumapay: false,
  showSocialLogin: false,
  showBankDetails: false,
  showProgramDetails: false,
  showFAQ: true,
  showPolicies: true,
  showHelpAndSuport: true,
};

/** The car maker's editions by bundle identifier. */
export const krTenantConfigs: Record<string, TenantSettings> = {
  'com.krmotor.sharensubscribevl': krEdition,
  'com.krmotor.subscribe': krEdition,
};
