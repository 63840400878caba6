import { getFaqUrlByCountryLocale } from '@/core/countries/web-pages';
import { store } from '@/core/store/store';
import { webAddress } from '@/platform/web-view/address';
import { translate } from '@/translations/translate';

import type { Navigate } from './navigation-service';
import type { RouteName } from './params';

/** The server names a screen by a number, or by its text. */
export type PageCode = number | string;

/** Any route with any parameters: the codes' own come from the server. */
export type NavigateAnywhere = (name: RouteName, params?: object) => void;

/** The screens that get a copy of the caller's parameters. */
const withParams: Record<string, RouteName> = {
  6: 'DateTimeSelectionStack',
  8: 'HomeBookingDetailsScreen',
  9: 'ListingStack',
  10: 'ChecklistScreen',
  13: 'ReferralStack',
  25: 'InvoicePdfScreen',
  27: 'CarRatingsScreen',
  29: 'ListingLocationStack',
  34: 'DateTimeSelectionStack',
  35: 'ChecklistScreen',
  36: 'ChecklistScreen',
  38: 'MulticarStack',
  39: 'UploadImagesStack',
  40: 'HostPricingControl',
  41: 'EditListingScreen',
  42: 'AddCarFeaturesStack',
  43: 'ListingControlScreen',
  44: 'GroupChannelList',
  45: 'GuestWelcomeMessage',
  46: 'AnalyticsStack',
  47: 'HomeDeliveryScreen',
  48: 'ImagesSummary',
  51: 'HostOffersSummary',
  56: 'GroupChannel',
  58: 'ListingTab',
  59: 'HostOwnedDamages',
  60: 'HostOwnedDamages',
  61: 'HostDamagesVendorCatalog',
  62: 'FulfilmentSpectrum',
  63: 'NewBookingDetailsScreen',
  64: 'LockScreen',
  65: 'CustomWebView',
};

/** The screens that open without the caller's parameters. */
const alone: Record<string, RouteName> = {
  30: 'CustomWebViewBank',
  31: 'CustomWebViewPan',
  37: 'AccountDetailsScreen',
  49: 'SafetyDevicesScreen',
  52: 'CarSettingsScreen',
  53: 'FastagSettingsScreen',
  55: 'FuelSettingsScreen',
  66: 'ShadowBanDetails',
  67: 'AddCarInfo',
  68: 'CarControlsStack',
  70: 'ShadowBanPolicy',
  77: 'RCUpload',
};

/** Codes that lead to a page of the web. */
const pages: Record<string, () => [RouteName, object]> = {
  50: () => [
    'CustomWebView',
    { url: getFaqUrlByCountryLocale(store.getState()), title: translate('drawer', 'faq') },
  ],
  54: () => ['TempRedirectScreen', { url: 'policy' }],
};

/** Where these find the address of their page. It must be one of the web: viewers show files too. */
const addressIn: Record<string, string> = { 25: 'pdfSource', 65: 'url' };

/**
 * Opens the screen that a server's item names. The caller's parameters are typically the item's own.
 * Answers false for a code that names none.
 */
export function handleNavigationChange(
  navigate: Navigate | undefined,
  app_page: PageCode | undefined,
  params: object = {},
): false | undefined {
  const code = String(app_page);
  const go = navigate as NavigateAnywhere | undefined;
  if (!go || code === '57') return undefined;
  if (Object.hasOwn(withParams, code)) {
    const copy: Record<string, unknown> = { ...params };
    const name = addressIn[code];
    if (!name || webAddress(String(copy[name]))) go(withParams[code], copy);
  } else if (Object.hasOwn(alone, code)) go(alone[code]);
  else if (Object.hasOwn(pages, code)) go(...pages[code]());
  else return false;
  return undefined;
}

/** These open a screen, but their callers know them by their code alone. */
const nameless = ['6', '44', '45', '48', '55', '56', '58'];

/** The home screen's router asks for an opinion at these. */
const feedbacks = ['21', '22', '23', '24'];

/**
 * The route of a code, for callers that open it by name or name their events after it. Some codes are
 * known here and not above, and the other way round: callers rely on it.
 */
export function appPageToScreenName(app_page: PageCode | undefined): RouteName | '' {
  const code = String(app_page);
  if (feedbacks.includes(code)) return 'Feedback';
  const table = [withParams, alone].find((routes) => Object.hasOwn(routes, code));
  return table && !nameless.includes(code) ? table[code] : '';
}
