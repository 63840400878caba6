import { apiEndpoints } from '@/core/api/endpoints';

import { fromBase64, jsonRecord, plainId } from '../routes/cut-link';
import type { RouteName } from '../routes/params';

/**
 * The paths that open a screen. A segment with a colon is a parameter, one that ends in a question
 * mark may be missing. Where a screen lies is the resolver's business.
 */
export const signedInPaths: Record<string, RouteName> = {
  account: 'AccountStack',
  'account/bankdetails': 'BankDetailsScreen',
  'account/subscriptions': 'SubscriptionsScreen',
  'account/details': 'AccountDetailsScreen',
  'account/pricing-control': 'HostPricingControl',
  'account/welcome-message': 'GuestWelcomeMessage',
  'account/sharing-controls': 'ListingControlScreen',
  'account/delivery-settings': 'HomeDeliveryScreen',
  'account/host-offers': 'HostOffersSummary',
  'account/car-settings/fastag': 'FastagSettingsScreen',
  'account/car-settings/fuel': 'FuelSettingsScreen',
  'account/car-settings': 'CarSettingsScreen',
  'account/damage-repair/:page/:car_id?': 'HostOwnedDamages',
  'account/vendor-catalog/:type': 'HostDamagesVendorCatalog',
  freshchat: 'FreshChat',
  'booking/:bookingId/:listingId/:carLicense': 'HomeBookingDetailsScreen',
  'home/invoice/:details': 'HomeInvoiceDetails',
  'feedback/:touchPoint/:bookingId?/:param2?': 'Feedback',
  'car-ratings/:carId?': 'CarRatingsScreen',
  'listing/:id': 'ListingTimelineScreen',
  create: 'CreateListingScreen',
  invoices: 'InvoiceScreen',
  'bookings/:bookingId/:carId': 'NewBookingDetailsScreen',
  'car-controls': 'CarControls',
  refer: 'ReferralScreen',
  'payments/:mode/:amount?/:id?': 'LumapaySelectionScreen',
  'checklist/:listing_id/:checklistable_type/:checklist_type/:isDelivery?': 'ChecklistScreen',
  locations: 'ListingLocationStack',
  'webview/:url': 'CustomWebView',
  'navigate-to-car/:carId?': 'NavigateToCarScreen',
  'list-car/:numberOfDays': 'ListingConfirmationScreen',
  'add-new-car': 'MulticarDetails',
  'edit-listing/:listingId': 'EditListingScreen',
  chat: 'SendBirdStack',
  'chat/list': 'GroupChannelList',
  'chat/channel/:channelUrl': 'GroupChannel',
  'upload-car-images': 'ImagesUploadDetails',
  'uploaded-images-status/:carId?': 'ImagesSummary',
  'add-car-features': 'AddCarFeatures',
  'safety-devices': 'SafetyDevicesScreen',
  'car-license': 'AddCarDetails',
  listing: 'ListingStack',
  'listing/pause/:listing_id': 'ListingTab',
  'fulfilment-spectrum/:car_id?': 'FulfilmentSpectrum',
  'performance-dashboard': 'PerformanceDashboardScreen',
  'performance-dashboard/earnings': 'EarningAnalyticsScreen',
  'performance-dashboard/ratings': 'RatingAnalyticScreen',
  'shadow-ban-details/:car_id?': 'ShadowBanDetails',
  'shadow-ban-policy': 'ShadowBanPolicy',
};

export const signedOutPaths: Record<string, RouteName> = {
  login: 'NewLoginScreen',
  signup: 'AddCarDetails',
  'signup-v2': 'AddPhoneDetails',
  'car-license-v2': 'AddCarLicense',
};

export const commonPaths: Record<string, RouteName> = {
  'host/:url': 'TempRedirectScreen',
};

/** A stack's route under the linked one, so that back leads there. Other stacks hold it alone. */
export const routeBelow: Partial<Record<RouteName, RouteName>> = {
  HomeStack: 'HomeScreen',
  InvoiceStack: 'InvoiceScreen',
  BookingStack: 'BookingsScreen',
  CarControlsStack: 'CarControls',
  ReferralStack: 'ReferralScreen',
  PaymentStack: 'LumapaySelectionScreen',
  DateTimeSelectionStack: 'ListingConfirmationScreen',
  MulticarStack: 'MulticarDetails',
  SendBirdStack: 'GroupChannelList',
  UploadImagesStack: 'ImagesUploadDetails',
  AddCarFeaturesStack: 'AddCarFeatures',
  AnalyticsStack: 'PerformanceDashboardScreen',
  NewOnboardingStack: 'OnboardingLanding',
};

interface Codec {
  /** The parameter's value: null leaves the parameter out, nothing makes it no link. */
  read: (word: string) => unknown;
  /** The word for a value; nothing when no address may hold it. */
  write: (value: any) => string | undefined;
}

const plainText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

export const id: Codec = { read: plainId, write: plainText };

const number: Codec = {
  read: (word) => (Number.isFinite(Number(word)) ? Number(word) : undefined),
  write: plainText,
};

const base64: Codec = {
  read: fromBase64,
  write: (value) => (plainText(value) ? btoa(String(value)) : undefined),
};

const invoice: Codec = {
  read: (word) => jsonRecord(word) ?? null,
  write: (value) => JSON.stringify(value),
};

/** The pages that have a link; any other word opens an empty page. */
const linkedPages = () => ({
  'bank-add': apiEndpoints.GET_BANK_PAGE_URL,
  'pan-add': apiEndpoints.GET_PAN_PAGE_URL,
});
const page: Codec = {
  read: (word) => linkedPages()[word as 'bank-add'] ?? '',
  write: (url) => Object.entries(linkedPages()).find(([, address]) => url && address === url)?.[0],
};

const anyWord: Codec = { read: () => true, write: (value) => (value ? 'true' : undefined) };

/** How the parameters are read and written that are more than an id. */
export const codecs: Partial<Record<RouteName, Record<string, Codec>>> = {
  HomeInvoiceDetails: { details: invoice },
  LumapaySelectionScreen: { amount: base64, id: base64 },
  ChecklistScreen: { checklist_type: number, isDelivery: anyWord },
  CustomWebView: { url: page },
  ListingConfirmationScreen: { numberOfDays: number },
};
