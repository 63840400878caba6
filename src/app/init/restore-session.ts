/*
 * Restores a session in one of two ways. For a signed-in host the loads run side by side, the
 * first route is chosen from the cars and the stored onboarding flag, and the home refresh begins
 * only when all of them have succeeded and that route leads home. For a visitor only two stored
 * values are waited for. Routes and flags reach the screens through the two dispatch functions
 * that the caller passes in.
 */
import type { Dispatch } from 'react';

import { track, trackCT } from '@/core/analytics/analytics';
import { sendAttributionEvent } from '@/core/analytics/attribution';
import { appActions } from '@/core/app/app-actions';
import { carActions } from '@/core/cars/car-actions';
import { fetchConfigData } from '@/core/home/home-parts';
import { beginHomeRefresh, sendLanguage } from '@/core/home/refresh-home';
import { followServerLocale } from '@/core/locale/locale-actions';
import { userLocaleActions } from '@/core/locale/user-locale-actions';
import type { AuthAction } from '@/core/session/auth-context';
import { keyValueStore } from '@/core/storage/key-value-store';
import type { AppDispatch, AppThunk } from '@/core/store/store';
import type { AppConfiguration } from '@/core/user/types';
import { userActions } from '@/core/user/user-actions';
import { beginsAtFirstPage } from '@/navigation/links/follow-link';
import { chat } from '@/platform/chat';
import { whenIdle } from '@/platform/idle';

import { routeWithoutCar, startWithLastCar, type Switches } from './first-route';

/**
 * The session hook wraps both so that they throw once a newer restore has begun. That is how an
 * overtaken run stops, so every step here has to dispatch through these.
 */
export interface Dispatches {
  dispatch: AppDispatch;
  authDispatch: Dispatch<AuthAction>;
}

/**
 * The host's restore sends this action to the store, the visitor's final one goes to the auth
 * state.
 */
const redirect = (screenName: string) => ({ type: 'REDIRECT_SCREEN', screenName }) as const;

/** The first route that the last run chose holds on only for a host who is still onboarding. */
async function readOnboardingFlag({ dispatch, authDispatch }: Dispatches): Promise<boolean> {
  const flag = await keyValueStore.get('is_onboarding');
  if (!flag) dispatch(redirect(''));
  // Storage gives back text, so anything but the exact word "true", a missing value included,
  // counts as not onboarding.
  const isOnboarding = flag === 'true';
  authDispatch({ type: 'SET_ONBOARDING_FLAG', isOnboarding });
  return isOnboarding;
}

const connectChat =
  ({ sendbird_participant_id: id, user }: AppConfiguration): AppThunk =>
  () => {
    // Not awaited and its failure swallowed, so a chat that is down neither delays the restore nor
    // makes it fail. Without an id there is no one to connect.
    if (id) chat.connect({ id, nickname: user?.name }).catch(() => {});
  };

/** The switches of the A/B test, with which the store agrees whatever answer came first. */
const fetchSwitches = (): AppThunk<Promise<Switches>> => async (dispatch, getState) => {
  const answer = await dispatch(appActions.checkABTest());
  dispatch({ type: 'CHANGE_APP_LOCALE', payload: getState().UserLocale.userSelectedLocale });
  // No answer counts as no switches, so that the route can be chosen without them.
  return answer?.options ?? {};
};

/**
 * Loads what a signed-in host's first screen needs, all of it at once, and chooses that screen as
 * soon as its own part is there.
 */
export async function restoreHost(dispatches: Dispatches) {
  const { dispatch, authDispatch } = dispatches;
  // These calls start their work without an await between them; awaiting one here would hold up
  // all that follow.
  const language = sendLanguage();
  const switches = dispatch(fetchSwitches());
  const locale = dispatch(userLocaleActions.fetchIfNeeded());
  const carList = dispatch(carActions.fetchIfNeeded());
  const routeWithCars = startWithLastCar(dispatch);
  const onboardingFlag = readOnboardingFlag(dispatches);

  async function chooseFirstRoute() {
    // Waiting for the stored flag also puts its own dispatches before the ones below, which would
    // otherwise be overwritten by the older value.
    const [wasOnboarding, { cars }] = await Promise.all([onboardingFlag, carList]);
    // With cars the route waits for neither the switches nor the locale; only a host without a car
    // needs both.
    const first = cars.length
      ? await routeWithCars(cars)
      : await routeWithoutCar(await switches, (await locale).country);
    // The stored flag fills in only where the route leaves isOnboarding undefined. With a stored
    // "true", a route that says false still ends the onboarding.
    const { screenName, isOnboarding = wasOnboarding, locationData } = first;
    // the form that an onboarding host sees depends on them
    if (isOnboarding) await switches;
    if (screenName) dispatch(redirect(screenName));
    if (locationData) dispatch({ type: 'SET_LOCATION_DATA', locationData });
    authDispatch({ type: 'SET_ONBOARDING_FLAG', isOnboarding });
    return !screenName && !isOnboarding && beginsAtFirstPage();
  }

  // The first failure among these rejects the whole restore, and the session hook then shows it as
  // its error. Only the first result is used, the one that says whether the host goes home.
  const [goesHome] = await Promise.all([
    chooseFirstRoute(),
    locale.then((answer) => dispatch(followServerLocale(answer.locale))),
    dispatch(userActions.fetchIfNeeded()),
    dispatch(fetchConfigData()),
    dispatch(userActions.fetchAppConfigIfNeeded()).then((config) => dispatch(connectChat(config))),
  ]);
  if (goesHome) dispatch(beginHomeRefresh(language));
}

async function trackApplicationOpened() {
  const opened = await keyValueStore.get('isFirstOpen');
  // A stored "true" means that the first opening has been counted already; nothing stored, or
  // "false", still counts as the first.
  const isFirst = !opened || opened === 'false';
  const name = isFirst ? 'first_application_opened' : 'application_opened';
  if (isFirst) void keyValueStore.set('isFirstOpen', 'true');
  sendAttributionEvent(name);
  void track('link_clicked', { activity: name });
  void trackCT('link_clicked', { 'Event Screen': 'InitScreen', category_id: name });
}

/** Nothing has to be loaded for the screens before the sign-in. */
export async function restoreVisitor(dispatches: Dispatches) {
  const { dispatch, authDispatch } = dispatches;
  void dispatch(appActions.checkABTest());
  // Tracking waits until the app is idle, so it does not compete with drawing the first screen.
  whenIdle(() => void trackApplicationOpened());
  const [submitted] = await Promise.all([
    keyValueStore.get('is_experiment_form_submitted'),
    readOnboardingFlag(dispatches),
  ]);
  // Comes after both reads, so the onboarding flag is already in the auth state when the route is
  // set.
  authDispatch(redirect(submitted ? 'Congratulations' : ''));
}
