/*
 * Turns the screen codes of banners and push messages into what the app does. Three tables share
 * the codes: one gives a route with its parameters, one a touch point for feedback, and one holds
 * work outside the navigator, such as opening the store page. `handleHomeNavigationChange` settles
 * on a code, reports it and looks it up in all three; a code that none of them has makes it return
 * `false`. Entries that depend on the host's data read the store when they are followed, not when
 * the tables are made.
 */
import { track } from '@/core/analytics/analytics';
import type { Id } from '@/core/api/read';
import { settings } from '@/core/config/settings';
import { GetIncentiveDetails, GetSpyneRedirectionLink } from '@/core/home/home-api';
import { store } from '@/core/store/store';
import { app } from '@/platform/app';
import { browser } from '@/platform/browser';
import { device } from '@/platform/device';
import { localNotifications } from '@/platform/local-notifications';
import { webAddress } from '@/platform/web-view/address';

import type { Feedback } from './handle-links';
import type { Navigate } from './navigation-service';
import type { NavigateAnywhere } from './page-codes';
import type { RouteName } from './params';

/** A screen's code with the fields that came with it: each code reads its own. */
export interface HomeRouteRequest {
  app_page?: Id;
  /** The code as a banner hands it. */
  appPage?: string;
  url?: string;
  listing_id?: Id;
  /**
   * The meaning depends on the code: 8 reads a booking's id from it, 35 and 36 a listing's.
   */
  confirmation_key?: string;
  car?: { license?: string };
  car_id?: Id;
  checklist_type?: Id;
  booking_id?: string;
  bookingId?: string;
  numberOfDays?: Id;
  isDelivery?: boolean;
  channelUrl?: string;
  blog_url?: string;
  action?: string;
  survey_send_time?: string;
  survey_host_id?: string;
}

/** What the router takes from the home screen. */
export interface HomeActions {
  navigate: Navigate;
  /** Checks whether the host may create a listing, and lets him. */
  handleFabActionNew: () => unknown;
  feedBackNavigator: (feedback: Feedback) => unknown;
}

/**
 * The order is that of the arguments of `navigate`, so that a target can be spread into the call.
 */
type Target = [route: RouteName, params?: object];
type Request = HomeRouteRequest;

/**
 * The code itself fixes the type here, and the listing comes from `confirmation_key`; code 10
 * takes both from fields of their own.
 */
const checklist =
  (checklist_type: string) =>
  ({ confirmation_key, isDelivery }: Request): Target => [
    'ChecklistScreen',
    {
      checklistParams: {
        listing_id: confirmation_key,
        checklistable_type: 'listing',
        checklist_type,
        isDelivery,
      },
    },
  ];

function addCar(): Target {
  const { AddCar } = store.getState();
  // Only a literal `true` opens the form, which then gets the whole `AddCar` state as `res`; any
  // other value leads to 'MulticarDetails'.
  return AddCar.ab_test === true
    ? ['AddCarForm1', { formNo: 1, res: AddCar, isMulticar: true }]
    : ['MulticarDetails'];
}

/** A page whose address came from outside: only one of the web is shown. */
const pageAt = (url: string | undefined, target: (url: string) => Target) => {
  const address = webAddress(url ?? '');
  // Without an address there is no target. The code still counts as known, so the host stays where
  // he is and the router doesn't return `false`.
  return address ? target(address) : undefined;
};

const screens: Record<string, (request: Request) => Target | undefined> = {
  8: ({ confirmation_key, listing_id, car }) => [
    'HomeBookingDetailsScreen',
    {
      bookingId: confirmation_key,
      listingId: listing_id,
      carLicense: car?.license,
      shouldFetch: true,
    },
  ],
  9: ({ listing_id }) => ['ListingStack', { id: listing_id }],
  10: ({ listing_id, checklist_type }) => [
    'ChecklistScreen',
    { checklistParams: { listing_id, checklistable_type: 'listing', checklist_type } },
  ],
  13: () => ['ReferralStack'],
  25: ({ url }) =>
    pageAt(url, (pdfSource) => [
      'InvoicePdfScreen',
      { pdfSource, hideTitle: true, showDownload: true },
    ]),
  27: ({ car_id }) => ['CarRatingsScreen', { carId: car_id }],
  29: () => ['ListingLocationsDetails'],
  30: () => ['CustomWebViewBank'],
  31: () => ['CustomWebViewPan'],
  34: ({ numberOfDays }) => ['DateTimeSelectionStack', { numberOfDays }],
  35: checklist('12'),
  36: checklist('16'),
  37: () => ['AccountDetailsScreen'],
  38: addCar,
  39: () => ['UploadImagesStack'],
  40: () => ['HostPricingControl'],
  41: ({ listing_id }) => ['EditListingScreen', { listingId: listing_id }],
  42: () => ['AddCarFeaturesStack'],
  43: () => ['ListingControlScreen', { isModify: false }],
  44: () => ['GroupChannelList'],
  45: () => ['GuestWelcomeMessage'],
  46: () => ['AnalyticsStack'],
  47: () => ['HomeDeliveryScreen'],
  48: () => ['ImagesSummary'],
  49: () => ['SafetyDevicesScreen'],
  50: () => ['TempRedirectScreen', { url: 'faq' }],
  51: () => ['HostOffersSummary'],
  52: () => ['CarSettingsScreen'],
  53: () => ['FastagSettingsScreen'],
  54: () => ['TempRedirectScreen', { url: 'policy' }],
  55: () => ['FuelSettingsScreen'],
  56: ({ channelUrl }) => ['GroupChannel', { channelUrl }],
  58: ({ listing_id }) => ['ListingTab', { listing_id }],
  59: ({ car_id }) => ['HostOwnedDamages', { page: 'pending', car_id }],
  60: () => ['HostOwnedDamages', { page: 'completed' }],
  61: () => ['HostDamagesVendorCatalog'],
  62: ({ car_id }) => ['FulfilmentSpectrum', { car_id }],
  63: ({ booking_id, car_id }) => [
    'NewBookingDetailsScreen',
    { bookingId: booking_id, carId: car_id },
  ],
  64: ({ action }) => ['LockScreen', { action }],
  65: ({ blog_url }) => pageAt(blog_url, (url) => ['CustomWebView', { url }]),
  66: () => ['ShadowBanDetails'],
  67: () => ['AddCarInfo'],
  68: () => ['CarControlsStack'],
  70: () => ['ShadowBanPolicy'],
  77: () => ['RCUpload'],
};

/** The touch points at which a host is asked for his opinion. */
const feedbacks: Record<string, (request: Request) => Feedback> = {
  21: () => ({ touchPoint: 'payout' }),
  22: () => ({ touchPoint: 'zero_booking_listing' }),
  23: () => ({ touchPoint: 'non_zero_booking_listing' }),
  // `||` passes over an empty string too: a `bookingId` of '' with a `booking_id` of '9' gives
  // '9'.
  24: ({ bookingId, booking_id }) => ({
    touchPoint: 'booking_end',
    bookingId: bookingId || booking_id || '',
  }),
  // `Feedback` has no fields for a survey, so the time it was sent travels as `bookingId` and the
  // host's id as `param2`.
  33: ({ survey_send_time, survey_host_id }) => ({
    touchPoint: 'nps_survey',
    bookingId: survey_send_time,
    param2: survey_host_id,
  }),
};

async function openStorePage() {
  const id = encodeURIComponent(device.bundleId);
  const [inStore, page] =
    device.platform === 'ios'
      ? [`itms-apps://apps.apple.com/app/${id}?mt=8`, settings.storePageIos]
      : [`market://details?id=${id}`, settings.storePageAndroid];
  // a browser has no store, but the store has a web page
  if (!(await app.open(inStore))) await app.open(page);
}

async function openIncentivePage() {
  // No answer at all becomes an empty object, whose missing `status` ends the function on the next
  // line. Taking `status` out here also keeps it from the address.
  const { status, ...fields } = (await GetIncentiveDetails(store.getState().App.carId)) ?? {};
  if (!status) return;
  // Whatever else the answer holds goes into the address: fields { a: 1, b: 2 } add 'a=1&b=2'
  // after the city.
  const query = Object.entries(fields).map(([name, value]) => `${name}=${value}`);
  await browser.open(`${settings.site}/in/host/en?city=bangalore&${query.join('&')}`);
}

async function openCarPhotoService() {
  const { App, User } = store.getState();
  const link = await GetSpyneRedirectionLink(User.info.phone, App.carId, App.qelId);
  if (webAddress(link)) await app.open(link);
}

const actions: Record<string, (request: Request, home: HomeActions) => unknown> = {
  6: (_, { handleFabActionNew }) => handleFabActionNew(),
  11: ({ url = '' }) => (webAddress(url) ? browser.open(webAddress(url)) : undefined),
  14: openStorePage,
  26: openIncentivePage,
  // The router doesn't wait for this one, so its `try` can't see a failure; the `catch` has to be
  // here.
  32: () => void openCarPhotoService().catch(() => {}),
  // Does nothing, but makes the code a known one: without this entry the router would return
  // `false`.
  57: () => undefined,
};

/**
 * The code comes from a message, and a plain lookup of a word like 'constructor' would find what
 * every object inherits.
 */
const at = <Row>(table: Record<string, Row>, code: string) =>
  Object.hasOwn(table, code) ? table[code] : undefined;

/**
 * Goes where a section of the home screen or a push message points. It isn't the router of the other
 * screens: it makes each screen's parameters from named fields, and clears the app's notifications.
 */
export async function handleHomeNavigationChange(
  request: HomeRouteRequest,
  home: HomeActions,
): Promise<false | undefined> {
  // This happens before the code is looked up, so an unknown one clears the notifications as well.
  localNotifications.cancelAll();
  // An `app_page` of 0 or '0' counts as none: '0' with an `appPage` of '25' gives '25'. With
  // neither field the code is the text 'undefined', which no table has. Numbers become strings,
  // like the tables' keys.
  const code = String(
    request.app_page && request.app_page !== '0' ? request.app_page : request.appPage,
  );
  track('link_clicked', { activity: `pn_app_page__${code}` });

  const screen = at(screens, code);
  const feedback = at(feedbacks, code);
  const action = at(actions, code);
  if (!screen && !feedback && !action) return false;
  const target = screen?.(request);
  if (target) (home.navigate as NavigateAnywhere)(...target);
  if (feedback) home.feedBackNavigator(feedback(request));
  try {
    // Without the `await`, a rejected promise from `openStorePage` or `openIncentivePage` would
    // get past this `try`.
    await action?.(request, home);
  } catch {
    // what fails outside the app ends there, without a message
  }
  return undefined;
}
