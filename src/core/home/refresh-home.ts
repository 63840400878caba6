import { sameId } from '@/core/api/read';
import { fetchHomepageBookingsIfNeeded } from '@/core/bookings/bookings-actions';
import { setFormsList } from '@/core/car-onboarding/add-car-actions';
import { GetCarForm } from '@/core/car-onboarding/car-onboarding-api';
import { getLangCodeFromLocale } from '@/core/locale/language';
import { chooseLocale, localeOf } from '@/core/locale/locale-actions';
import { userLocaleActions } from '@/core/locale/user-locale-actions';
import { userLocaleApi } from '@/core/locale/user-locale-api';
import { programDetailsActions } from '@/core/programme/program-details-actions';
import { keyValueStore } from '@/core/storage/key-value-store';
import type { AppThunk } from '@/core/store/store';
import { followHostOf } from '@/core/user/same-host';

import { fetchAndSaveFeedbacksToShow, getSupportPhoneNumber } from './home-actions';
import {
  fetchAlertIfNeeded,
  fetchBannersIfNeeded,
  fetchBookingIfNeeded,
  fetchHomeActionCardsIfNeeded,
  fetchHomeAlertPopupsIfNeeded,
  fetchHomeSectionsIfNeeded,
  fetchInvoiceIfNeeded,
  fetchListingIfNeeded,
  fetchMulticarCarouselIfNeeded,
  fetchNudgesIfNeeded,
  fetchOneClickListingExtensionIfNeeded,
  fetchOneClickListingIfNeeded,
  fetchPromotionIfNeeded,
} from './home-parts';
import { showsNewScreen } from './selectors';

/** The language that the host chose on this device; nothing while he hasn't. */
async function chosenLocale(): Promise<string | undefined> {
  const isChosen = (await keyValueStore.get('LOCALE_SELECTED_LOCALLY')) === 'true';
  return isChosen ? ((await keyValueStore.get('APP_LOCALE')) ?? '') : undefined;
}

/** The server has no Filipino. */
const serverLanguage = (locale: string) =>
  getLangCodeFromLocale(['', 'fil_PH'].includes(locale) ? 'en_IN' : locale);

/** The form for another car, whose first page then opens at once. */
const preloadMulticarForm = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isStillHere = followHostOf(getState);
  const { form_fields, alliance_pelio_lead_id } = (await GetCarForm({ stage: 'multicar' })).data;
  if (!isStillHere()) return;
  const formsList = form_fields.map((_, index) => `AddCarForm${index + 1}`);
  dispatch(setFormsList({ formsList, alliance_pelio_lead_id, form_fields }));
};

/**
 * Tells the server the language that the host has chosen here. When it doesn't take it (`isSent` is
 * false), its answers will be in another.
 */
export async function sendLanguage() {
  const chosen = await chosenLocale();
  if (chosen === undefined) return { chosen, isSent: true };
  const isSent = await userLocaleApi.SetLang(serverLanguage(chosen)).then(
    () => true,
    () => false,
  );
  return { chosen, isSent };
}

/**
 * Loads all that the dashboard shows, for the car that is selected now, once the server has been told
 * the language, and ends when every call has. True when none has failed that the follow-up needs: only
 * then does the server's word count on the language, unless the host has just chosen another, and on
 * the form for another car.
 */
export const refreshHome =
  (language = sendLanguage()): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isStillHere = followHostOf(getState);
    const { chosen, isSent } = await language;

    const { App, Home } = getState();
    const { carId } = App;
    // first what stands at the top: a browser sends only a few at a time
    const others = [
      dispatch(fetchHomeActionCardsIfNeeded(carId)),
      Home.configInfo.new_landing_page_enabled && dispatch(fetchHomeSectionsIfNeeded(carId)),
      showsNewScreen(getState()) && dispatch(fetchHomepageBookingsIfNeeded()),
      dispatch(fetchBookingIfNeeded()),
    ];
    const serverLocale = dispatch(userLocaleActions.fetchIfNeeded());
    const multicar = dispatch(fetchMulticarCarouselIfNeeded());
    const needed = [
      serverLocale,
      multicar,
      dispatch(fetchAlertIfNeeded()),
      dispatch(fetchInvoiceIfNeeded()),
      dispatch(fetchListingIfNeeded()),
      dispatch(fetchPromotionIfNeeded()),
      dispatch(fetchHomeAlertPopupsIfNeeded()),
      dispatch(getSupportPhoneNumber()),
      ...(carId
        ? [
            dispatch(fetchBannersIfNeeded()),
            dispatch(fetchOneClickListingIfNeeded()),
            dispatch(fetchOneClickListingExtensionIfNeeded()),
            dispatch(programDetailsActions.fetchIfNeeded(carId)),
            dispatch(fetchNudgesIfNeeded(carId)),
            dispatch(fetchAndSaveFeedbacksToShow(carId)),
          ]
        : []),
    ];
    const ends = await Promise.allSettled([...needed, ...others]);
    const hasFailed = ends.slice(0, needed.length).some(({ status }) => status === 'rejected');
    if (hasFailed || !isStillHere()) return false;

    if (isSent && (await chosenLocale()) === chosen) {
      // from here on the device holds the server's language as the host's choice
      await dispatch(chooseLocale(localeOf((await serverLocale).locale)));
    }
    if ((await multicar).data?.ab_test) dispatch(preloadMulticarForm()).catch(() => {});
    return true;
  };

/** Start-up begins the first refresh while the home screen is still to be drawn. */
export const beginHomeRefresh =
  (language: ReturnType<typeof sendLanguage>): AppThunk =>
  (dispatch, getState) => {
    const { carId } = getState().App;
    const begun = { carId, at: Date.now(), end: dispatch(refreshHome(language)) };
    dispatch({ type: 'HOME_REFRESH_BEGUN', begun });
  };

/** Milliseconds after which the screen no longer takes over what start-up has begun. */
const FRESH = 10_000;

/** What start-up has begun for this car serves once; every other time this is a new refresh. */
export const continueHomeRefresh = (): AppThunk<Promise<boolean>> => (dispatch, getState) => {
  const { App, Home } = getState();
  const { begun } = Home;
  if (begun) dispatch({ type: 'HOME_REFRESH_BEGUN' });
  const isFresh = begun && sameId(begun.carId, App.carId) && Date.now() - begun.at < FRESH;
  return isFresh ? begun.end : dispatch(refreshHome());
};
