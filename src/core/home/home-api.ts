/*
 * Sends the dashboard's requests and turns their answers into typed data. Most calls go through
 * `CallAPI`, which takes an endpoint, a reader and options, sends leniently, reports the body to
 * analytics if asked, and gives the read fields. Calls that acknowledge, dispute or change
 * something use `send` directly and give its answer unread. Nothing is put into the store here:
 * that is left to the callers, whom failures reach as rejections.
 */
import { trackApi } from '@/core/analytics/analytics';
import { apiEndpoints } from '@/core/api/endpoints';
import { anyRecord, ifGiven, list, record, text, type Id } from '@/core/api/read';
import { send, serverAddress, type ApiRequest } from '@/core/api/send';
import { settings } from '@/core/config/settings';
import { payoutRecord } from '@/core/payouts/types';
import { GetVlAuthToken } from '@/core/session/token';

import { homeAlert, homeAlertPopup } from './alert-types';
import { actionCardsAnswer } from './card-types';
import {
  bannersAnswer,
  homeBooking,
  homeConfig,
  homeListing,
  homePromotion,
  homeSectionsAnswer,
  multicarAnswer,
  pendingFeedback,
  suggestionsAnswer,
} from './types';

type CallOptions = Pick<ApiRequest, 'path' | 'query'> & {
  /** The screen name under which analytics gets the answer. */
  report?: string;
};

/** Most of the dashboard's calls: an answer without a `status` is fine, and is read at once. */
async function CallAPI<Answer>(
  url: string,
  read: (body: unknown) => Answer | undefined,
  { report, ...request }: CallOptions = {},
): Promise<Partial<Answer>> {
  const body = await send({ url, ...request, accept: 'lenient' });
  // Analytics gets the body as it came, before the reader drops what it doesn't know.
  if (report) trackApi(report, body);
  // A body that the reader can't use becomes an empty object, so callers may destructure at once;
  // each field of the result is optional for that reason.
  return read(body) ?? {};
}

export const GetConfigData = () =>
  CallAPI(apiEndpoints.CONFIG_DATA, homeConfig, { report: 'HomeScreen_config' });

/**
 * `ifGiven` keeps a missing list undefined instead of empty, so that callers can tell "not sent"
 * from "none".
 */
export const GetPromotions = () =>
  CallAPI(
    apiEndpoints.GET_HOME_PROMOTIONS,
    record({ promotion_cells: ifGiven(list(homePromotion, 'text')) }),
  );

/** The newer screens show several payouts, and of those only the incentives. */
export const GetInvoices = ({ showNewScreen = false } = {}) =>
  CallAPI(
    apiEndpoints.GET_HOME_INVOICES,
    record({ invoices: ifGiven(list(payoutRecord, 'invoice_id')) }),
    { query: showNewScreen ? { per_page: 5, only_incentive: true } : { per_page: 1 } },
  );

export async function GetAlerts() {
  const { alert_cells, misc_alerts, messages } = await CallAPI(
    apiEndpoints.GET_HOME_ALERTS,
    record({
      alert_cells: ifGiven(list(homeAlert, 'app_page')),
      misc_alerts: ifGiven(list(homeAlert, 'app_page')),
      messages: record({ full_tank: text, not_full_tank: text }),
    }),
  );
  // Both lists are required, though either may be empty: a missing one would otherwise pass for
  // having no such alerts. The throw makes the request of the alert part fail, which sets
  // `alertError`.
  if (!alert_cells || !misc_alerts) throw new Error('The home alerts lack a list');
  return { alerts: [...alert_cells, ...misc_alerts], messages };
}

/**
 * `[12, 15]` becomes "12,15", and no cars an empty text. `anyRecord` names no fields, so the
 * caller gets the record without typed ones.
 */
export const GetEarnings = (carIds: Id[] = []) =>
  CallAPI(apiEndpoints.GET_HOME_EARNINGS, anyRecord, { query: { car_ids: carIds.join(',') } });

export const GetListings = () =>
  CallAPI(
    apiEndpoints.GET_HOME_LISTINGS,
    record({ listing_cells: ifGiven(list(homeListing, 'listing_id')) }),
  );

export const GetBookings = () =>
  CallAPI(
    apiEndpoints.GET_HOME_BOOKINGS,
    record({ booking_cells: ifGiven(list(homeBooking, 'confirmation_key')) }),
  );

/**
 * Without an enrolment the id's place in the path stays empty, as in `/v1/qels//banners`, and the
 * request is still sent.
 */
export const GetBanners = (qelId?: Id | null) =>
  CallAPI(apiEndpoints.GET_HOME_BANNERS, bannersAnswer, { path: { qelId } });

export const GetOneClickListing = (carId?: Id | null) =>
  CallAPI(apiEndpoints.GET_HOME_ONE_CLICK_LISTING, suggestionsAnswer, { path: { carId } });

export const GetOneClickListingExtension = (carId?: Id | null) =>
  CallAPI(apiEndpoints.GET_HOME_ONE_CLICK_LISTING_EXTENSION, suggestionsAnswer, {
    path: { carId },
  });

export const GetHomeActionCards = (carId?: Id | null) =>
  CallAPI(apiEndpoints.GET_HOME_ACTION_CARDS, actionCardsAnswer, {
    query: { car_id: carId },
    report: 'HomeScreen',
  });

export const GetHomeSections = (carId?: Id | null) =>
  CallAPI(apiEndpoints.GET_HOME_SECTIONS, homeSectionsAnswer, {
    query: { car_id: carId },
    report: 'HomeScreen_sections',
  });

export const GetMulticarCarousel = () => CallAPI(apiEndpoints.GET_HOME_CAROUSEL, multicarAnswer);

/**
 * `homeAlertPopup` gives nothing for a popup name outside its list or for a survey without
 * options, and such entries drop out of `popups`.
 */
export const GetHomeAlertPopups = () =>
  CallAPI(
    apiEndpoints.GET_HOME_ALERT_POPUPS,
    record({ popups: ifGiven(list(homeAlertPopup, 'popup_name')) }),
  );

/** Path, method and body come with the popup, which lies over the app until this has ended. */
export const AcknowledgeHomeAlertPopups = (path: string, method = 'GET', body?: object) =>
  send({
    url: serverAddress(apiEndpoints.SERVICE_API_HOST, path),
    method: method.toUpperCase() as ApiRequest['method'],
    body,
    accept: 'lenient',
    timeLimit: 8000,
  });

export const FetchFeedbacksToShow = (carId?: Id | null) =>
  CallAPI(
    apiEndpoints.GET_FEEDBACKS_TO_SHOW,
    record({ pending_feedbacks: ifGiven(list(pendingFeedback, 'touch_point')) }),
    { query: { car_id: carId } },
  );

export const GetSupportNumber = () =>
  CallAPI(apiEndpoints.GET_SUPPORT_NUMBER, record({ support_phone: text }));

/**
 * Not lenient, unlike its neighbours: an answer without a `status` rejects here, so
 * `setPrimaryNumberAsSupportNumber` doesn't store a number that the server hasn't confirmed.
 */
export const SetPrimaryNumberAsSupportNumber = () =>
  send({ url: apiEndpoints.SET_PRIMARY_NUMBER_AS_SUPPORT_NUMBER, method: 'POST' });

/** Dismisses a card of the action carousel. */
export const AcknowledgeActionCard = (query: { key: string }) =>
  send({ url: apiEndpoints.ACKNOWLEDGE_CARD, method: 'POST', query, accept: 'lenient' });

/** The fields of the answer are those that the incentive web page takes in its address. */
export const GetIncentiveDetails = (carId?: Id | null) =>
  CallAPI(apiEndpoints.GET_INCENTIVE_DETAILS, anyRecord, { path: { carId } });

/** A link to the car-photo service for one car; the empty text when it gives none. */
export async function GetSpyneRedirectionLink(
  contactNo?: string,
  skuName?: Id | null,
  hostId?: Id | null,
) {
  // The switches below keep the app's headers and session token off a request that goes to another
  // service, which gets its own key in the body. An answer without `shortUrl` falls back to the
  // empty text, while a failed request still rejects.
  const { shortUrl = '' } = await send({
    url: settings.spyneShortLinkUrl,
    method: 'POST',
    body: { auth_key: settings.spyneAuthKey, skuName, contactNo, skuMetaData: { hostId } },
    params: false,
    headers: 'none',
    token: 'none',
    accept: 'open',
  });
  return String(shortUrl);
}

// The car's standing

/** Of one car, or of all cars by month. */
export const GetFulfilmentSpectrum = (carId?: Id | null) =>
  CallAPI(apiEndpoints.GET_FULFILMENT_SPECTRUM, anyRecord, {
    query: carId ? { car_id: carId, monthly: false } : { monthly: true },
  });

/** @public */
export const GetShadowBanDetails = (carId?: Id | null) =>
  CallAPI(apiEndpoints.SHADOW_BAN_DETAILS, anyRecord, { query: { car_id: carId } });

/**
 * The token is awaited before `send` is called and goes along in the query. With `status: false`
 * the promise rejects with the answer; an answer without a `status` counts as accepted.
 */
export const ShadowBanReportDispute = async (car_id: Id, description: string) =>
  send({
    url: apiEndpoints.SHADOW_BAN_REPORT_DISPUTE,
    method: 'POST',
    query: { car_id, description, auth_token: await GetVlAuthToken() },
    accept: 'lenient',
  });

/** @public */
export const ShadowBanFulfilmentPolicy = () => CallAPI(apiEndpoints.SHADOW_BAN_POLICY, anyRecord);
