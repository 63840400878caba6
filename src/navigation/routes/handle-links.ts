/*
 * Follows a link that is already cut into its path and parameters. One table says for a path what
 * is reported, which screen opens, how its parameters are made and what it can't do without.
 * `handleLinks` reports first, then asks for feedback or navigates, while `reportLink` uses the
 * same table just to report. The path table's matcher shares `canPay`, so both ways to the payment
 * screen follow one rule.
 */
import { track } from '@/core/analytics/analytics';
import { apiEndpoints } from '@/core/api/endpoints';

import { cutLink } from './cut-link';
import type { Navigate } from './navigation-service';
import type { RouteName } from './params';

type Params = Record<string, any>;

interface Link {
  /** What following it reports; nothing for some. */
  activity?: string | ((params: Params) => string);
  /** The screen that it opens; nothing for a page of the signed-out app. */
  route?: RouteName;
  /**
   * Makes the screen's parameters from the link's; without it the screen is opened with none.
   */
  params?: (params: Params) => object;
  /** Without this the screen stays closed. */
  needs?: (params: Params) => unknown;
}

/** Paying needs an amount, which may be negative, and what it is paid for; adding a card does not. */
export const canPay = ({ mode, amount, id }: Params) =>
  mode === 'ADD_CARD' || Boolean(id && amount && Number.isFinite(Number(amount)));

/**
 * A missing or empty id leaves the activity bare, without a trailing underscore.
 */
const withId = (activity: string, id?: unknown) => (id ? `${activity}_${id}` : activity);

/**
 * The keys are whole paths as `cutLink` returns them, without the words that became parameters:
 * '/booking/77/12/KA01' is looked up as '/booking'.
 */
const links: Record<string, Link> = {
  '/booking': {
    activity: 'app_links_booking',
    route: 'HomeBookingDetailsScreen',
    params: (params) => ({ shouldFetch: true, ...params }),
    needs: ({ bookingId }) => bookingId,
  },
  '/home/invoice': {
    route: 'HomeInvoiceDetails',
    params: (params) => ({ shouldFetch: true, invoiceDetails: { ...params } }),
  },
  '/listing': {
    activity: 'app_links_listing',
    route: 'ListingTimelineScreen',
    params: (params) => params,
    // `cutLink` turns an id with a slash in it into undefined, so such a link opens nothing, just
    // like one without an id.
    needs: ({ id }) => id,
  },
  '/create': { activity: 'app_links_listing_create', route: 'CreateListingScreen' },
  '/invoices': { activity: 'app_links_invoices', route: 'InvoiceScreen' },
  '/account/subscriptions': {
    activity: 'app_links_account_subscriptions',
    route: 'SubscriptionsScreen',
  },
  '/account/bankdetails': { activity: 'app_links_account_bankdetails', route: 'BankDetailsScreen' },
  '/freshchat': { route: 'FreshChat' },
  '/support': { route: 'FreshChat' },
  '/payments': {
    activity: 'app_links_payments',
    route: 'LumapaySelectionScreen',
    // Picks three fields by name, so that others from the query don't reach the payment screen.
    params: ({ mode, amount, id }) => ({ mode, amount, id }),
    needs: canPay,
  },
  '/checklist': {
    route: 'ChecklistScreen',
    // The fields go one level down: { listing_id: '7' } becomes { checklistParams: { listing_id:
    // '7' } }.
    params: (params) => ({ checklistParams: { ...params } }),
    needs: ({ listing_id }) => listing_id,
  },
  '/refer': { activity: 'app_links_refer', route: 'ReferralScreen', params: (params) => params },
  '/feedback': {
    // There is no route here because `handleLinks` passes this path to `onFeedback`. 'payout' with
    // 'B7' reports 'app_links_feedback_payout_B7'.
    activity: ({ touchpoint, bookingId }) => withId(`app_links_feedback_${touchpoint}`, bookingId),
  },
  '/locations': { activity: 'app_links_listing_location', route: 'ListingLocationsDetails' },
  '/webview/bank-add': {
    activity: 'app_links_bank_details',
    route: 'CustomWebView',
    params: () => ({ url: apiEndpoints.GET_BANK_PAGE_URL, title: 'Bank Details' }),
  },
  '/webview/pan-add': {
    activity: 'app_links_pan_bank_details',
    route: 'CustomWebView',
    params: () => ({ url: apiEndpoints.GET_PAN_PAGE_URL, title: 'PAN and Bank Details' }),
  },
  '/navigate-to-car': {
    activity: ({ carId }) => withId('app_links_navigate_to_car', carId),
    route: 'NavigateToCarScreen',
    // Nothing is needed here: without a car the screen still opens, with an empty `carId`.
    params: ({ carId = '' }) => ({ carId }),
  },
  '/car-ratings': {
    activity: ({ carId }) => withId('app_links_car_ratings', carId),
    route: 'CarRatingsScreen',
    params: ({ carId = '' }) => ({ carId }),
  },
  '/account/details': { route: 'AccountDetailsScreen' },
  '/add-new-car': { activity: 'app_links_add_new_car', route: 'MulticarStack' },
  '/edit-listing': {
    activity: 'app_links_edit_listing',
    route: 'EditListingScreen',
    params: ({ listingId }) => ({ listingId }),
    needs: ({ listingId }) => listingId,
  },
  '/upload-car-images': { activity: 'app_links_upload_car_images', route: 'UploadImagesStack' },
  '/uploaded-images-status': {
    activity: 'app_links_uploaded_car_images_status',
    route: 'ImagesSummary',
    params: (params) => ({ deeplink: true, ...params }),
  },
  '/account/pricing-control': {
    activity: 'app_links_pricing_control',
    route: 'HostPricingControl',
  },
  '/add-car-features': { activity: 'app_links_add_car_features', route: 'AddCarFeaturesStack' },
  '/account/welcome-message': {
    activity: 'app_links_welcome-message',
    route: 'GuestWelcomeMessage',
  },
  '/account/sharing-controls': {
    activity: 'app_links_sharing_controls',
    route: 'ListingControlScreen',
  },
  '/account/delivery-settings': {
    activity: 'app_links_delivery-settings',
    route: 'HomeDeliveryScreen',
  },
  '/account/host-offers': { activity: 'app_links_host-offers', route: 'HostOffersSummary' },
  '/account/car-settings': { activity: 'app_links_car-settings', route: 'CarSettingsScreen' },
  '/account/fastag': { activity: 'app_links_fastag-settings', route: 'FastagSettingsScreen' },
  '/account/fuel': { activity: 'app_links_fuel-settings', route: 'FuelSettingsScreen' },
  '/safety-devices': { activity: 'app_links_safety-devices', route: 'SafetyDevicesScreen' },
  '/login': { activity: 'app_links_login' },
  '/signup': { activity: 'app_links_signup' },
  '/host': {
    // A `host` from the query goes before the word in the path; '/host/faq' has only the latter
    // and reports 'app_links_faq'.
    activity: ({ host, url }) => `app_links_${host ?? url}`,
    route: 'TempRedirectScreen',
    params: (params) => params,
  },
  '/car-controls': { activity: 'app_links_car-controls', route: 'CarControls' },
};

/**
 * An unknown path gets an empty entry, so callers need no check of their own: there is nothing to
 * report and no route to open.
 */
const linkAt = (path: string): Link => (Object.hasOwn(links, path) ? links[path] : {});

function report({ activity }: Link, params: Params) {
  if (!activity) return;
  track('link_clicked', {
    activity: typeof activity === 'string' ? activity : activity(params),
  });
}

/** A link that the container has opened by the path table counts as followed like any other. */
export function reportLink(link: string) {
  // The link is cut again because the table knows only these shortened paths. '/bookings/5/6'
  // stays whole, has no entry and so reports nothing.
  const { path, params } = cutLink(link);
  report(linkAt(path), params);
}

export interface Feedback {
  touchPoint: string;
  bookingId?: string;
  param2?: string;
}

/** Follows a link that the path table lacks. Another path does nothing. */
export function handleLinks(
  path: string,
  params: Params,
  navigate: Navigate,
  onFeedback: (feedback: Feedback) => void,
) {
  const link = linkAt(path);
  // This comes before the check of `needs`, so a link whose screen stays closed is still reported
  // as clicked.
  report(link, params);
  if (path === '/feedback') {
    const { touchpoint, bookingId = '', param2 } = params;
    onFeedback({ touchPoint: touchpoint, bookingId, param2 });
  }
  // Paths such as '/login' and '/feedback' end here, as they have no route.
  if (!link.route || (link.needs && !link.needs(params))) return;
  // The cast gives up the check that a route and its parameters fit together, so a change to a
  // screen's parameters has to be carried into the table by hand.
  (navigate as (name: string, params?: object) => void)(link.route, link.params?.(params));
}
