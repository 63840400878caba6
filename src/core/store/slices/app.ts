/*
 * Keeps app-wide state: the chosen car, the phone locales, the onboarding carousel, the
 * experiments and the version data. It starts from `initialApp`, which holds a usable locale and
 * carousel before any answer arrives. Each transition returns just the fields it changes, so a
 * failed request raises a flag and leaves the earlier data in place. Experiments pass through
 * `forCountry` both when they are fetched and when the app locale changes.
 */
import type { AbTest, OnboardingCarouselSlide, PhoneLocale } from '@/core/app/types';
import { settings } from '@/core/config/settings';

import { FORGET_HOST, sliceReducer } from '../slice';

export interface AppState {
  /** A number from the car list or the text read back from storage: compare by value. */
  carId: number | string | null;
  qelId: number | string | null;
  selectedPhoneLocale: PhoneLocale;
  userSelectedLocale: Record<string, any>;
  userSelectedLocaleError: boolean;
  phoneLocales: PhoneLocale[];
  onboardingCarouselData: OnboardingCarouselSlide[];
  onboardingCarouselDataError: boolean;
  phoneLocaleError: boolean;
  phoneLocalesFetch: Promise<any> | null;
  /** The first route of the signed-in navigators; empty for their own. */
  initRouteName: string;
  minimumSupportedVersion: string;
  experimentCar: Record<string, any> | null;
  ab_test: AbTest;
  app_version: { cpVersion?: string; cpLabel?: string };
  location_data: Record<string, any>;
}

const india = { country: 'India', phone_prefix: '+91' };

const builtInSlide = (position: number, title: string, subtext: string) => ({
  position,
  title,
  subtext,
  mweb_url: `${settings.site}/carousel/${position}.png`,
  show_timer: false,
  end_date: '2022-12-31T00:00:00.000+05:30',
});

export const initialApp: AppState = {
  carId: null,
  qelId: null,
  selectedPhoneLocale: india,
  userSelectedLocale: {},
  userSelectedLocaleError: false,
  phoneLocales: [{ ...india, phone_regex: '^[0-9]{10}$' }],
  onboardingCarouselData: [
    builtInSlide(
      1,
      'Welcome to Car Sharing',
      'As a Velmora Host, share your car when not in use, and start earning.',
    ),
    builtInSlide(
      2,
      "Create 'Listing' to Share!",
      'Navigate to the Listing section of the app to create a Listing to share your car',
    ),
    builtInSlide(
      3,
      'Sit Back & Earn!',
      'Get bookings during chosen listing duration, and start earning! ',
    ),
  ],
  onboardingCarouselDataError: false,
  phoneLocaleError: false,
  phoneLocalesFetch: null,
  initRouteName: '',
  minimumSupportedVersion: '',
  experimentCar: null,
  ab_test: { host_onboarding: true },
  app_version: {},
  location_data: {},
};

/** Two countries have car onboarding fixed, whatever the server's experiment says. */
function forCountry(abTest: AbTest, country: string | undefined): AbTest {
  // The name is compared in lower case, so 'Egypt' finds `true` and sets `car_onboarding`. Another
  // country, or none, finds `undefined` and leaves the experiment as it came; testing for
  // `undefined` rather than falsiness is what lets Indonesia's `false` count.
  const fixed = { indonesia: false, egypt: true }[country?.toLowerCase() ?? ''];
  return fixed === undefined ? abTest : { ...abTest, car_onboarding: fixed };
}

export const appReducer = sliceReducer<AppState>(initialApp, {
  SELECT_CAR: (_, { carId, qelId }) => ({ carId, qelId }),
  REDIRECT_SCREEN: (_, { screenName }) => ({ initRouteName: screenName }),
  PRELOGIN_LOCALE_REQUEST: (_, { fetch }) => ({ phoneLocalesFetch: fetch }),
  GET_PRE_LOGIN_LOCALES: (_, { payload }) => ({
    phoneLocales: payload,
    phoneLocaleError: false,
    phoneLocalesFetch: null,
  }),
  // The list isn't touched, so the built-in India entry remains if no locales have loaded yet.
  PRELOGIN_LOCALE_ERROR: () => ({ phoneLocaleError: true, phoneLocalesFetch: null }),
  SELECTED_PHONE_LOCALE: (_, { payload }) => ({
    selectedPhoneLocale: payload,
    phoneLocaleError: false,
  }),
  GET_ONBOARDING_CAROUSEL_DATA: (_, { payload }) => ({ onboardingCarouselData: payload }),
  GET_ONBOARDING_CAROUSEL_DATA_ERROR: () => ({ onboardingCarouselDataError: true }),
  FORCE_UPDATE_CONFIG: (_, { payload }) => ({
    minimumSupportedVersion: payload.minimum_supported_version ?? '',
  }),
  // `host_onboarding` comes after the payload and so stays true whatever the answer holds. The
  // country is the phone locale selected at the moment the answer arrives.
  FETCH_AB_TEST: ({ selectedPhoneLocale }, { payload }) => ({
    ab_test: forCountry({ ...payload, host_onboarding: true }, selectedPhoneLocale.country),
  }),
  // Here the country comes from the payload, not from `selectedPhoneLocale`, which this action
  // leaves alone.
  CHANGE_APP_LOCALE: ({ ab_test }, { payload }) => ({
    ab_test: forCountry({ ...ab_test }, payload?.country),
  }),
  APP_VERSION_CHECK: (_, { payload }) => ({ app_version: payload }),
  SET_EXPERIMENT_CAR: (_, { experimentCar }) => ({ experimentCar }),
  SET_LOCATION_DATA: (_, { locationData }) => ({ location_data: locationData }),
  GET_USER_SELECTED_LOCALE: (_, { payload }) => ({
    userSelectedLocale: payload,
    userSelectedLocaleError: false,
  }),
  RESET_APP: () => initialApp,
  // Resets what belongs to the host, including the first route. Locales, carousel, experiments and
  // version data are not returned, unlike in `RESET_APP`, which puts back every initial field.
  [FORGET_HOST]: () => {
    const { carId, qelId, experimentCar, location_data, initRouteName } = initialApp;
    return { carId, qelId, experimentCar, location_data, initRouteName };
  },
});
