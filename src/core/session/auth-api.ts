import { apiEndpoints } from '@/core/api/endpoints';
import { PARAMS } from '@/core/api/params';
import { send } from '@/core/api/send';
import { present } from '@/core/api/text';
import type { ApiResponse } from '@/core/api/types';

import { GetVlAuthToken } from './token';
import { validateEmail } from './validators';

/** Where the host is at home: a two-letter code, and the app's language. */
export interface Place {
  country_code: string;
  locale: string;
}

export interface UserAnswer extends ApiResponse {
  user?: unknown;
}

/** A login name that nobody has is refused, with a `status` of 0. */
export interface ValidateUserResult extends ApiResponse {
  /** 1 for a phone number, 2 for an e-mail address. */
  association_code?: number;
  /** A captcha must be solved before a one-time password is sent. */
  show_captcha?: boolean;
}

export interface OtpFields {
  request_code?: number;
  phone?: string;
  email?: string;
  /** Goes by e-mail. */
  eotp?: boolean;
}

interface SignupFields extends Place {
  phone: string;
  email: string;
  name: string;
  city?: string;
}

export interface SocialFields {
  email?: string;
  name?: string;
  accessToken?: string;
  provider: 'facebook' | 'google' | 'apple';
  jwt?: string;
}

/** These calls carry the session token, where they need it, as a field of their own. */
const inBody = (url: string, fields: object) =>
  send<UserAnswer>({
    method: 'POST',
    url,
    params: false,
    body: { ...PARAMS, ...fields },
    token: 'none',
  });

const inQuery = (url: string, fields: Record<string, unknown>, headers: 'common' | 'none') =>
  send<UserAnswer>({ method: 'POST', url, query: present(fields), headers, token: 'none' });

export const base64 = (text: string) =>
  btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/** A name that begins like a number is a phone number, unless it is an e-mail address. */
const loginName = (username: string) =>
  Number.isNaN(parseInt(username)) || validateEmail(username)
    ? { email: username }
    : { phone: username };

export const authApi = {
  Signup: ({ phone, email, locale, name, country_code, city }: SignupFields) =>
    inBody(apiEndpoints.SIGNUP, {
      phone,
      email,
      country_code,
      locale,
      city: city || 'bangalore',
      name,
      source: 'host',
    }),

  Login: ({ username, password, ...place }: Place & { username: string; password: string }) =>
    inBody(apiEndpoints.LOGIN, { ...place, ...loginName(username), password: base64(password) }),

  SocialLogin: (
    { email, name, accessToken, provider, jwt }: SocialFields,
    country_code: string,
    locale: string,
  ) =>
    inBody(apiEndpoints.SOCIAL_LOGIN, {
      email,
      name,
      access_token: accessToken,
      provider,
      jwt,
      country_code,
      locale,
    }),

  ValidateUser: (association_id: string, country_code: string, locale: string) =>
    send<ValidateUserResult>({
      url: apiEndpoints.VALIDATE_USER,
      query: { association_id, country_code, locale },
      token: 'none',
    }),

  /** A stored session's token goes before the given one. */
  async RequestOTP(
    fields: OtpFields & { auth_token?: string; country_code?: string; captcha_token?: string },
  ) {
    const auth_token = (await GetVlAuthToken()) || fields.auth_token;
    return inQuery(apiEndpoints.REQUEST_OTP, { ...fields, auth_token }, 'common');
  },

  /** Here the given token goes before the stored one. */
  async VerifyOTP(
    fields: OtpFields & { otp: string },
    token: string | null | undefined,
    country_code: string,
    locale: string,
  ) {
    const auth_token = token || (await GetVlAuthToken()) || undefined;
    const query = { ...fields, auth_token, country_code, locale };
    return inQuery(apiEndpoints.VERIFY_OTP, query, 'common');
  },

  ResetPassword: (
    password: string,
    auth_token: string | undefined,
    country_code: string,
    locale: string,
    captcha_token?: string,
  ) =>
    inQuery(
      apiEndpoints.RESET_PASSWORD,
      { auth_token, password, country_code, locale, captcha_token: captcha_token || undefined },
      'none',
    ),

  UpdateUserNumber: (
    phone: string,
    auth_token: string | undefined,
    country_code: string,
    locale: string,
    captcha_token?: string,
  ) =>
    inQuery(
      apiEndpoints.UPDATE_USER,
      { auth_token, phone, country_code, locale, captcha_token: captcha_token || undefined },
      'none',
    ),
};
