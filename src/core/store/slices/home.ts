import { sameId, type Id } from '@/core/api/read';
import type { ApiError } from '@/core/api/types';
import type { HomeAlert, HomeAlertPopup } from '@/core/home/alert-types';
import type { ActionCardsAnswer, NudgesAnswer } from '@/core/home/card-types';
import type {
  BannersAnswer,
  HomeBooking,
  HomeConfig,
  HomeListing,
  HomePromotion,
  HomeSectionsAnswer,
  MulticarAnswer,
  PendingFeedback,
  SuggestionsAnswer,
} from '@/core/home/types';
import type { PayoutRecord } from '@/core/payouts/types';

import { resourceTransitions } from '../resource';
import { sliceReducer, type Transition } from '../slice';

/** What one request fills: a list stands in `<part>Items`, a record in `<part>Info`. */
type Part<Prefix extends string, Data> = Record<
  Data extends unknown[] ? `${Prefix}Items` : `${Prefix}Info`,
  Data
> &
  Partial<
    Record<`${Prefix}Fetching`, boolean> &
      Record<`${Prefix}Fetch`, Promise<any> | null> &
      Record<`${Prefix}Error`, ApiError | null>
  >;

/** A part that belongs to one car: `<part>CarId` tells whose it is. */
type CarPart<Prefix extends string, Data> = Part<Prefix, Partial<Data>> &
  Partial<Record<`${Prefix}CarId`, Id | null>>;

export interface HomeState
  extends
    Part<'promotion', HomePromotion[]>,
    Part<'invoice', PayoutRecord[]>,
    Part<'alert', HomeAlert[]>,
    Part<'earning', Record<string, any>>,
    Part<'listing', HomeListing[]>,
    Part<'booking', HomeBooking[]>,
    Part<'savedCards', { car_id: Id; cards: any[] }[]>,
    Part<'config', Partial<HomeConfig>>,
    Part<'homeAlertPopups', HomeAlertPopup[]>,
    Part<'multicarCarousel', MulticarAnswer>,
    CarPart<'banner', BannersAnswer>,
    CarPart<'oneClickListing', SuggestionsAnswer>,
    CarPart<'oneClickListingExtension', SuggestionsAnswer>,
    CarPart<'homeActionCards', ActionCardsAnswer>,
    CarPart<'homeSections', HomeSectionsAnswer>,
    CarPart<'nudges', NudgesAnswer> {
  /** The refresh that start-up has begun, until the home screen takes it over. */
  begun?: { carId?: Id | null; at: number; end: Promise<boolean> };
  /** Milliseconds; the time of the latest change of a part. */
  lastUpdatedTime: number | null;
  /** What the checklist's fuel question says. */
  checklistMessages: { full_tank?: string; not_full_tank?: string };
  /** How many alert popups this run has passed. */
  alertToShow: number;
  /** The keys of those popups, and of those that the server is being told about. */
  passedPopups: string[];
  acknowledgedPopups: string[];
  supportNumber: string;
  showSupportNumberError: boolean;
  showSupportNumberSuccess: boolean;
  isSupportNumberPrimary: boolean;
  showSupportNumberPopup: boolean;
  hideTopInfoBanner: boolean;
  /** The pending feedbacks of one car, and those that this run has opened. */
  feedbacksToShow: PendingFeedback[];
  feedbacksCarId?: Id | null;
  openedFeedbacks: string[];
  feedbackIndex: number;
}

const initial: HomeState = {
  promotionItems: [],
  invoiceItems: [],
  alertItems: [],
  checklistMessages: { full_tank: '', not_full_tank: '' },
  earningInfo: {},
  listingItems: [],
  bookingItems: [],
  savedCardsItems: [],
  lastUpdatedTime: null,
  configInfo: {},
  bannerInfo: {},
  oneClickListingInfo: {},
  oneClickListingExtensionInfo: {},
  homeActionCardsInfo: {},
  homeSectionsInfo: {},
  nudgesInfo: {},
  homeAlertPopupsItems: [],
  multicarCarouselInfo: {},
  alertToShow: 0,
  passedPopups: [],
  acknowledgedPopups: [],
  supportNumber: '',
  showSupportNumberError: false,
  showSupportNumberSuccess: false,
  isSupportNumberPrimary: false,
  showSupportNumberPopup: false,
  hideTopInfoBanner: false,
  feedbacksToShow: [],
  openedFeedbacks: [],
  feedbackIndex: -1,
};

/** The popup to show: the first of the list that this run has not passed. */
export const nextAlertPopup = ({ homeAlertPopupsItems, passedPopups }: HomeState) =>
  homeAlertPopupsItems.find(({ key }) => !passedPopups.includes(key));

const feedbackKey = ({ touch_point, source_id }: PendingFeedback) => `${touch_point} ${source_id}`;

/** The feedback to open: the first of the list that this run has not opened. */
export const nextFeedback = ({ feedbacksToShow, openedFeedbacks }: HomeState) =>
  feedbacksToShow.find((feedback) => !openedFeedbacks.includes(feedbackKey(feedback)));

const changedNow = () => ({ lastUpdatedTime: Date.now() });

export const partNames = (prefix: string) => ({
  isFetching: `${prefix}Fetching`,
  fetch: `${prefix}Fetch`,
  error: `${prefix}Error`,
});

/** One fetched part. `more` is what else its request changes. */
const part = (prefix: string, type: string, more?: Transition<HomeState>) =>
  resourceTransitions<HomeState>({
    type,
    // the booking cards send the types of "booking" too: those are for the slice `NewBooking`
    names: ({ sender }) => (sender === 'booking-cards' ? undefined : partNames(prefix)),
    request: (state, action) => ({ ...changedNow(), ...more?.(state, action) }),
    receive: (_, { items, info }) => {
      const data = items ?? info;
      return { ...changedNow(), [prefix + (Array.isArray(data) ? 'Items' : 'Info')]: data };
    },
    error: changedNow,
  });

/** What is kept of one car goes when another car's is asked for. */
const carPart = (prefix: string, type: string) =>
  part(prefix, type, (state, { carId }) => {
    const field = `${prefix}CarId` as 'bannerCarId';
    if (carId === undefined || sameId(carId, state[field])) return undefined;
    return { [field]: carId, [`${prefix}Info`]: {} };
  });

export const homeReducer = sliceReducer<HomeState>(initial, {
  HOME_REFRESH_BEGUN: (_, { begun }) => ({ begun }),
  ...part('promotion', 'HOME_PROMOTION'),
  ...part('invoice', 'HOME_INVOICE'),
  ...part('alert', 'HOME_ALERT'),
  HOME_ALERT_RECEIVE: (_, { items, messages = {} }) => ({
    alertItems: items,
    alertFetch: null,
    alertFetching: false,
    alertError: null,
    checklistMessages: messages,
  }),
  ...part('earning', 'HOME_EARNING'),
  ...part('listing', 'HOME_LISTING'),
  ...part('booking', 'HOME_BOOKING'),
  ...part('savedCards', 'SAVED_CARDS'),
  ...part('config', 'CONFIG'),
  ...carPart('banner', 'HOME_BANNERS'),
  ...carPart('oneClickListing', 'HOME_ONE_CLICK_LISTING'),
  ...carPart('oneClickListingExtension', 'HOME_ONE_CLICK_LISTING_EXTENSION'),
  ...carPart('homeActionCards', 'HOME_ACTION_CARDS'),
  ...carPart('homeSections', 'HOME_SECTIONS'),
  ...carPart('nudges', 'HOME_NUDGES'),
  ...part('multicarCarousel', 'MULTICAR_CAROUSEL'),

  // a popup that the server is being told about doesn't come back with the next list
  ...part('homeAlertPopups', 'HOME_ALERT_POPUPS', ({ passedPopups, acknowledgedPopups }) => ({
    passedPopups: [...passedPopups, ...acknowledgedPopups],
  })),
  ACKNOWLEDGE_ALERT: ({ acknowledgedPopups }, { key }) => ({
    acknowledgedPopups: [...acknowledgedPopups, key],
  }),
  SET_NEXT_ALERT_TO_SHOW: (state, { key = nextAlertPopup(state)?.key }) => ({
    alertToShow: state.alertToShow + 1,
    passedPopups: [...state.passedPopups, key],
  }),

  SET_SUPPORT_PHONE_NUMBER: (_, { supportNumber }) => ({ supportNumber }),
  SHOW_SUPPORT_NUMBER_ALERT: (_, { isSuccess, isPrimary }) => ({
    showSupportNumberError: !isSuccess,
    showSupportNumberSuccess: isSuccess,
    isSupportNumberPrimary: isPrimary,
  }),
  HIDE_SUPPORT_NUMBER_ALERT: () => ({
    showSupportNumberError: false,
    showSupportNumberSuccess: false,
    isSupportNumberPrimary: false,
  }),
  SHOW_HIDE_SUPPORT_NUMBER_POPUP: (_, { show }) => ({ showSupportNumberPopup: show }),
  HIDE_TOP_INFO_BANNER: () => ({ hideTopInfoBanner: true }),

  SAVE_FEEDBACKS_TO_SHOW: ({ feedbackIndex }, { info, carId }) => ({
    feedbacksToShow: info,
    feedbacksCarId: carId,
    feedbackIndex: Math.max(feedbackIndex, 0),
  }),
  SET_NEXT_FEEDBACK_TO_SHOW: (state) => {
    const next = nextFeedback(state);
    const { feedbackIndex, feedbacksToShow, openedFeedbacks } = state;
    return {
      feedbackIndex: feedbackIndex >= feedbacksToShow.length ? feedbackIndex : feedbackIndex + 1,
      openedFeedbacks: next ? [...openedFeedbacks, feedbackKey(next)] : openedFeedbacks,
    };
  },
});
