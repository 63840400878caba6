/*
 * Turns signing in, registering and changing a password or number into API calls whose progress
 * shows in the `User` slice. Once dispatched, `userCall` reads prefix, country and language from
 * the store, starts the call, marks the slice as fetching and hands the answer to a `keep` step,
 * which may record the user and save the session. Calls that bring no user are noted in
 * `withoutUser`, so that loading the details does not wait for them. Details and app configuration
 * go through `resourceActions` instead.
 */
import { identify } from '@/core/analytics/analytics';
import { findCountry } from '@/core/countries/supported-countries';
import { getLangCodeFromLocale } from '@/core/locale/language';
import {
  authApi,
  type OtpFields,
  type Place,
  type SocialFields,
  type UserAnswer,
} from '@/core/session/auth-api';
import { SaveVlUser } from '@/core/session/auth-storage';
import { validateEmail } from '@/core/session/validators';
import { resourceActions } from '@/core/store/resource';
import type { AppAction } from '@/core/store/slice';
import type { AppThunk, RootState } from '@/core/store/store';

import { hostUser, type HostUser } from './types';
import { userApi } from './user-api';

const request = (fetch: Promise<unknown>): AppAction => ({ type: 'USER_REQUEST', fetch });
const error = (failure: unknown): AppAction => ({ type: 'USER_ERROR', error: failure });

/**
 * Building this action already tells analytics who the user is, so build it once for an answer.
 * That call is not awaited, and it is left out when there is no id.
 */
function receive(info: HostUser = {}): AppAction {
  if (info.user_id) void identify(String(info.user_id), info);
  return { type: 'USER_RECEIVE', info };
}

/** What a one-time password is for, and whether the host is signed in once he has typed it. */
const otpPurposes = {
  UNVERIFIED_PHONE_OTP: { request_code: 1001, eotp: false, signsIn: true },
  PHONE_OTP: { request_code: 1002, eotp: false, signsIn: true },
  EMAIL_OTP: { request_code: 1003, eotp: true, signsIn: false },
  CHANGE_NUMBER_OTP: { request_code: 1004, eotp: true, signsIn: false },
  NEW_NUMBER_OTP: { request_code: 1005, eotp: false, signsIn: true },
};

export type OtpPurpose = keyof typeof otpPurposes;

/**
 * Only EMAIL_OTP sends the value as an e-mail address; otherwise it is a number without its
 * prefix, so "10" with "+20" becomes "+2010". `signsIn` is split off because it steers this app
 * and is no field of the request.
 */
export function getOtpParams(
  purpose: OtpPurpose,
  value: string,
  prefix: string,
): { fields: OtpFields; signsIn: boolean } {
  const { signsIn, ...fields } = otpPurposes[purpose];
  const identity = purpose === 'EMAIL_OTP' ? { email: value } : { phone: prefix + value };
  return { fields: { ...fields, ...identity }, signsIn };
}

/** The two-letter code of a country that we serve, else India's. */
export const getCountryCode = (countryName: string) =>
  findCountry(countryName)?.country_code ?? 'IN';

interface Caller extends Place {
  prefix: string;
  country: string;
}

/**
 * Read at the moment of dispatch. The locale is cut down to its language, "ar" for "ar_EG", and an
 * empty result becomes "en".
 */
const callerOf = ({ App: { selectedPhoneLocale }, Locale }: RootState): Caller => ({
  prefix: selectedPhoneLocale.phone_prefix,
  country: selectedPhoneLocale.country,
  country_code: getCountryCode(selectedPhoneLocale.country),
  locale: getLangCodeFromLocale(Locale.locale) || 'en',
});

/** Calls whose answer is no user: the store never hears of it and counts them as running. */
const withoutUser = new WeakSet<Promise<unknown>>();

type Dispatch = (action: AppAction) => unknown;

/** Sends a call for the host who signs in, and tells the `User` slice how it goes. */
const userCall =
  <Answer, Result>(
    call: (caller: Caller) => Promise<Answer>,
    keep: (answer: Answer, dispatch: Dispatch) => Promise<Result>,
  ): AppThunk<Promise<Result>> =>
  (dispatch, getState) => {
    // The stored promise covers `keep` too: whoever waits for it gets the user after he is
    // recorded and, on a sign-in, saved. A failure in `keep` is reported like one of the call.
    const pending = call(callerOf(getState()))
      .then((answer) => keep(answer, dispatch))
      .catch((failure) => {
        dispatch(error(failure));
        // Without this the caller's promise would resolve with nothing after a refusal.
        throw failure;
      });
    // The request action needs the promise, so the call starts first. Its answer still cannot
    // overtake this line, since promise callbacks wait until the running code is done.
    dispatch(request(pending));
    return pending;
  };

const plainCall =
  <Answer>(call: (caller: Caller) => Promise<Answer>): AppThunk<Promise<Answer>> =>
  (dispatch) => {
    const pending = dispatch(userCall(call, async (answer) => answer));
    // The set finds a promise by identity, so this must be the very one that went into the store,
    // not one derived from it.
    withoutUser.add(pending);
    return pending;
  };

async function knowsUser(answer: UserAnswer, dispatch: Dispatch) {
  // When no user can be read, an empty one is recorded, so the slice still hears that the call is
  // over.
  const user = hostUser(answer.user) ?? {};
  dispatch(receive(user));
  return user;
}

/**
 * The user reaches the store before the session is saved, and the caller gets what `SaveVlUser`
 * resolves to.
 */
const signsIn =
  (isSignUp = false) =>
  async (answer: UserAnswer, dispatch: Dispatch) =>
    SaveVlUser(await knowsUser(answer, dispatch), isSignUp);

const details = resourceActions({
  call: userApi.GetDetails,
  request,
  receive: (answer) => receive(hostUser(answer)),
  error,
  // A call without a user leaves its promise in `fetch`. The empty status keeps that from passing
  // for a details call under way.
  status: ({ User }) => (User.fetch && withoutUser.has(User.fetch) ? {} : User),
});

const appConfig = resourceActions({
  call: userApi.GetAppConfig,
  request: (fetch) => ({ type: 'APP_CONFIG_REQUEST', fetch }),
  receive: (fetchAppConfig) => ({ type: 'APP_CONFIG_RECEIVE', fetchAppConfig }),
  error: (failure) => ({ type: 'APP_CONFIG_ERROR', error: failure }),
  // `isFetching` and `fetch` in the slice belong to the user calls, so this call's own fields are
  // mapped to those names.
  status: ({ User }) => ({ isFetching: User.isAppConfigFetching, fetch: User.appConfigCall }),
});

/** All of them reject with what the server answered; screens show it through `error`. */
export const userActions = {
  /** The new host is signed in only when his phone number is verified. */
  Signup: ({
    phone,
    email,
    name,
    city,
  }: Record<'phone' | 'email' | 'name', string> & { city?: string }) =>
    userCall(
      ({ prefix, country_code, locale }) =>
        authApi.Signup({ phone: prefix + phone, email, name, city, country_code, locale }),
      signsIn(true),
    ),

  Login: ({ username, password }: { username: string; password: string }) =>
    userCall(({ prefix, country_code, locale }) => {
      const name = validateEmail(username) ? username : prefix + username;
      return authApi.Login({ username: name, password, country_code, locale });
    }, signsIn()),

  /** Sends the country by its name, unlike the others. */
  SocialLogin: (fields: SocialFields) =>
    userCall(({ country, locale }) => authApi.SocialLogin(fields, country, locale), signsIn()),

  /** A phone number comes with its prefix. */
  ValidateUser: (loginName: string) =>
    plainCall(({ country_code, locale }) => authApi.ValidateUser(loginName, country_code, locale)),

  // An empty captcha token is passed on as `undefined`, not as an empty string.
  RequestOTP: (value: string, purpose: OtpPurpose, token = '', captchaToken = '') =>
    plainCall(({ prefix, country_code }) =>
      authApi.RequestOTP({
        ...getOtpParams(purpose, value, prefix).fields,
        auth_token: token,
        country_code,
        captcha_token: captchaToken || undefined,
      }),
    ),

  // Give the same value and purpose as to `RequestOTP`, so that both name the same number or
  // address. A purpose that does not sign in still records the user.
  VerifyOTP: (otp: string, value: string, purpose: OtpPurpose, token: string | null = null) =>
    userCall(
      ({ prefix, country_code, locale }) => {
        const { fields } = getOtpParams(purpose, value, prefix);
        return authApi.VerifyOTP({ otp, ...fields }, token, country_code, locale);
      },
      otpPurposes[purpose].signsIn ? signsIn() : knowsUser,
    ),

  ResetPassword: (password: string, token?: string, captchaToken?: string) =>
    userCall(
      ({ country_code, locale }) =>
        authApi.ResetPassword(password, token, country_code, locale, captchaToken),
      signsIn(),
    ),

  /** The phone number comes with its prefix. */
  UpdateUserNumber: (phone: string, token?: string, captchaToken?: string) =>
    plainCall(({ country_code, locale }) =>
      authApi.UpdateUserNumber(phone, token, country_code, locale, captchaToken),
    ),

  fetchIfNeeded: details.fetchIfNeeded,
  fetchAppConfigIfNeeded: appConfig.fetchIfNeeded,
};
