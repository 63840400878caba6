/** Keyed by the country's name as `supportedCountries` writes it. */
export type PerCountry<Value> = Record<string, Value>;

/** One page for everyone, or by country and, within it, by language code. */
export type PageSetting = string | PerCountry<Record<string, string>>;

/** The record of one edition. A switch that is absent counts as its reader's default. */
export interface TenantSettings {
  VL_API_HOST: string;
  SERVICE_API_HOST: string;
  TENANT_ID: string;
  POLICY_URL: PageSetting;
  FAQ_URL: PageSetting;
  BANK_PAGE_URL?: string;
  PAN_PAGE_URL?: string;
  GOOGLE_APP_ID?: string;
  GOOGLE_APP_ID_ANDROID?: string;
  GOOGLE_APP_ID_IOS?: string;
  prefixes: string[];
  FRESHCHAT_CLIENT: string;
  FRESHCHAT_CLIENT_BOT_HASH: string | PerCountry<string>;
  PRODUCT_NAME: string;
  loginSessionExpiryDays: number;
  isDebug?: boolean;
  showReferAndEarn?: boolean;
  showLumapay?: boolean;
  showSocialLogin?: boolean;
  showBankDetails?: boolean | PerCountry<boolean>;
  showProgramDetails?: boolean;
  showListingLocationDetails?: PerCountry<boolean>;
  showNewScreen?: PerCountry<boolean>;
  showFAQ?: boolean;
  showPolicies?: boolean;
  showHelpAndSuport?: boolean;
}

export type OwnershipType = 'subscription' | 'whiteboard' | 'purchase';
export type OwnershipConfig = Partial<Record<OwnershipType, TenantSettings>>;
