/*
 * Asks the server for what a visitor sees before signing up, and hands most answers to a reader
 * from a sibling module, which gives the pages the part they use. Each call goes through `ask`,
 * which spreads the caller's request last, so a call can override the defaults: saving sends a
 * POST, and the car form asks for a strict answer.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { send, type ApiRequest } from '@/core/api/send';

import { hostOnboardingData } from './carousel';
import { onboardingDetails } from './details';
import { calculatorData, landingPage } from './landing';
import { onboardingQuestionnaire } from './questionnaire';

/** Visitors have no session, and the answers come without a reliable `status`. */
const ask = (url: string, query: object, request: Partial<ApiRequest> = {}) =>
  send({ url, query: { ...query }, token: 'none', accept: 'open', ...request });

/**
 * `||` lets an empty text take the default as well as a missing one: `place('', 'ar', '')` gives
 * bangalore, ar and india. Each field is filled in by itself.
 */
const place = (city: string, locale: string, country: string) => ({
  city: city || 'bangalore',
  locale: locale || 'en',
  country: country || 'india',
});

/** What isn't known is sent as an empty text. */
interface Around {
  latitude?: number | string;
  longitude?: number | string;
  /** In kilometres. */
  radius?: number;
  address?: string;
}

/** What sells the host programme to visitors, before they have an account. */
export const onboardingApi = {
  async GetHostOnboardingData(params: Around & { locale: string }) {
    return hostOnboardingData(await ask(apiEndpoints.ONBOARDING_DATA, params));
  },

  async GetOnboardingDetails(
    params: Around & { screen_type: string; locale: string; city_link_name?: string },
  ) {
    return onboardingDetails(await ask(apiEndpoints.ONBOARDING_DETAILS, params));
  },

  async GetOnboardingQuestionnaire(locale: string) {
    const url = apiEndpoints.GET_ONBOARDING_QUESTIONNAIRE;
    return onboardingQuestionnaire(await ask(url, { locale }));
  },

  async GetNewLandingPage(city = '', locale = '', country = '') {
    const url = apiEndpoints.GET_NEW_LANDING_PAGE;
    // An answer that yields no `data` becomes an empty list, so callers can map over the result
    // unchecked; a request that fails still rejects.
    return landingPage(await ask(url, place(city, locale, country)))?.data ?? [];
  },

  async GetNewCalculatorData(city = '', locale = '', country = '') {
    const url = apiEndpoints.GET_NEW_CALCULATOR_DATA;
    return calculatorData(await ask(url, place(city, locale, country)))?.data ?? [];
  },

  SaveOnboardingChoices(customer_type = 'retail', has_car = 0, locale = '', country = '') {
    // An empty city is passed in and dropped again, which reuses the defaults for locale and
    // country without sending a city. The choices travel in the query, although the method is
    // POST.
    const { city: _, ...where } = place('', locale, country);
    const choices = { ...where, customer_type, has_car };
    return ask(apiEndpoints.GET_ONBOARDING_SAVE, choices, { method: 'POST' });
  },

  /** The car form as a visitor gets it. */
  GetCarForm: (query: Record<string, unknown> = {}) =>
    ask(apiEndpoints.GET_CAR_FORM, { stage: 'onboarding', ...query }, { accept: 'strict' }),
};
