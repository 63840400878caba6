/*
 * Builds the thunks that load the dashboard's parts into the Home slice. Two factories wrap an API
 * call in `resourceActions`: one for parts of the host, one for parts of a car, which also
 * compares the car that the slice holds. Both derive action types from a type name and status
 * fields from a prefix, so these two must match the slice. Some parts get a further thunk that
 * reads the current car, enrolment or screen variant from the state at dispatch and passes it on.
 */
import { sameId, type Id } from '@/core/api/read';
import { resourceActions, statusOf } from '@/core/store/resource';
import { partNames } from '@/core/store/slices/home';
import type { AppThunk } from '@/core/store/store';

import {
  GetAlerts,
  GetBanners,
  GetBookings,
  GetConfigData,
  GetEarnings,
  GetHomeActionCards,
  GetHomeAlertPopups,
  GetHomeSections,
  GetInvoices,
  GetListings,
  GetMulticarCarousel,
  GetOneClickListing,
  GetOneClickListingExtension,
  GetPromotions,
} from './home-api';
import { GetAppNudges } from './nudges-api';
import { showsNewScreen } from './selectors';

/**
 * A part that belongs to the host. The slice keeps the answer's list of the given name, or what the
 * function gives, or the whole answer. An answer without its list leaves the last one in place.
 */
function hostPart<Answer extends object, Query>(
  prefix: string,
  type: string,
  call: (query?: Query) => Promise<Answer>,
  stored?: keyof Answer | ((answer: Answer) => object),
) {
  // Gives the data fields of the RECEIVE action in one of three shapes: the whole answer under
  // `info`, the object that the function makes, or the named list under `items`.
  const receive = (answer: Answer) => {
    if (!stored) return { info: answer };
    return typeof stored === 'function' ? stored(answer) : { items: answer[stored] ?? {} };
  };
  const sender = 'dashboard'; // the booking cards send some of the types too
  return resourceActions<[query?: Query], Answer>({
    call,
    request: (fetch) => ({ type: `${type}_REQUEST`, fetch, sender }),
    receive: (answer) => ({ type: `${type}_RECEIVE`, ...receive(answer), sender }),
    error: (error) => ({ type: `${type}_ERROR`, error, sender }),
    // The query takes no part in the status: a call with other arguments joins the one that is
    // running and gets its answer.
    status: ({ Home }) => statusOf(Home, partNames(prefix)),
  }).fetchIfNeeded;
}

/** A part that belongs to one car: another car's running request doesn't stand in for it. */
const carPart = <Answer>(
  prefix: string,
  type: string,
  call: (carId?: Id | null, qelId?: Id | null) => Promise<Answer>,
) =>
  resourceActions<[carId?: Id | null, qelId?: Id | null], Answer>({
    call,
    // A call without a car is noted as null. The RECEIVE and ERROR actions carry no car, so the
    // one noted here says whose data the slice holds.
    request: (fetch, carId = null) => ({ type: `${type}_REQUEST`, fetch, carId }),
    receive: (info) => ({ type: `${type}_RECEIVE`, info }),
    error: (error) => ({ type: `${type}_ERROR`, error }),
    status: ({ Home }, carId) =>
      sameId(carId, Home[`${prefix}CarId` as 'bannerCarId'])
        ? statusOf(Home, partNames(prefix))
        : {},
  }).fetchIfNeeded;

// Each of these joins the request of its part that is under way, and resolves with the whole answer

export const fetchConfigData = hostPart('config', 'CONFIG', GetConfigData);
export const fetchPromotionIfNeeded = hostPart(
  'promotion',
  'HOME_PROMOTION',
  GetPromotions,
  'promotion_cells',
);
export const fetchEarningIfNeeded = hostPart('earning', 'HOME_EARNING', GetEarnings);
export const fetchListingIfNeeded = hostPart(
  'listing',
  'HOME_LISTING',
  GetListings,
  'listing_cells',
);
export const fetchBookingIfNeeded = hostPart(
  'booking',
  'HOME_BOOKING',
  GetBookings,
  'booking_cells',
);
export const fetchHomeAlertPopupsIfNeeded = hostPart(
  'homeAlertPopups',
  'HOME_ALERT_POPUPS',
  GetHomeAlertPopups,
  'popups',
);
export const fetchMulticarCarouselIfNeeded = hostPart(
  'multicarCarousel',
  'MULTICAR_CAROUSEL',
  GetMulticarCarousel,
);
/**
 * The messages must be stored beside the alerts, which a list name alone can't express, hence a
 * function.
 */
export const fetchAlertIfNeeded = hostPart(
  'alert',
  'HOME_ALERT',
  GetAlerts,
  ({ alerts, messages }) => ({ items: alerts, messages }),
);

/**
 * Wrapped below, so that `showsNewScreen` decides for each request: up to five incentives when
 * true, a single payout otherwise.
 */
const fetchInvoices = hostPart('invoice', 'HOME_INVOICE', GetInvoices, 'invoices');
export const fetchInvoiceIfNeeded =
  (): AppThunk<ReturnType<typeof GetInvoices>> => (dispatch, getState) =>
    dispatch(fetchInvoices({ showNewScreen: showsNewScreen(getState()) }));

export const fetchHomeActionCardsIfNeeded = carPart(
  'homeActionCards',
  'HOME_ACTION_CARDS',
  GetHomeActionCards,
);
export const fetchHomeSectionsIfNeeded = carPart('homeSections', 'HOME_SECTIONS', GetHomeSections);
/**
 * `GetAppNudges` takes one object, so the car id that `carPart` passes is wrapped.
 */
export const fetchNudgesIfNeeded = carPart('nudges', 'HOME_NUDGES', (car_id) =>
  GetAppNudges({ car_id, page: '57' }),
);

/**
 * The request needs only the enrolment, but the car id still comes first: `carPart` compares it to
 * tell whose banners are stored.
 */
const fetchBanners = carPart('banner', 'HOME_BANNERS', (_, qelId) => GetBanners(qelId));
const fetchOneClickListing = carPart(
  'oneClickListing',
  'HOME_ONE_CLICK_LISTING',
  GetOneClickListing,
);
const fetchOneClickListingExtension = carPart(
  'oneClickListingExtension',
  'HOME_ONE_CLICK_LISTING_EXTENSION',
  GetOneClickListingExtension,
);

export const fetchBannersIfNeeded =
  (): AppThunk<ReturnType<typeof GetBanners>> => (dispatch, getState) => {
    // Read from one state at dispatch, so car and enrolment belong to the same selection.
    const { carId, qelId } = getState().App;
    return dispatch(fetchBanners(carId, qelId));
  };
export const fetchOneClickListingIfNeeded =
  (): AppThunk<ReturnType<typeof GetOneClickListing>> => (dispatch, getState) =>
    dispatch(fetchOneClickListing(getState().App.carId));
export const fetchOneClickListingExtensionIfNeeded =
  (): AppThunk<ReturnType<typeof GetOneClickListing>> => (dispatch, getState) =>
    dispatch(fetchOneClickListingExtension(getState().App.carId));
