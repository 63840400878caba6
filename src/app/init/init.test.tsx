/*
 * Renders the whole start of the app with fakes for the platform and a sandbox for the server,
 * then checks which route the host ends on. Most tests first sign a host in, then override or hold
 * single answers, then call open(), because requests begin as soon as Init is drawn. Between tests
 * the layout direction and the fake app are reset by hand. The cases cover the choice of the first
 * screen, the restoring of a session, its failures and the language with its layout direction.
 */
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ModalProvider } from '@/components/modals/modal-provider';
import { createStore } from '@/core/store/store';
import { navigationRef } from '@/navigation/routes/navigation-service';
import { fakeAlerts } from '@/platform/alerts/fake';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeApp } from '@/platform/app/fake';
import { fakeAttribution } from '@/platform/attribution/fake';
import { fakeChat } from '@/platform/chat/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeDirection } from '@/platform/layout-direction/fake';
import { fakeStorage } from '@/platform/storage/fake';
import { hold, playSandbox } from '@/test/sandbox';

import { Init } from './init';

// the whole app is drawn here, which takes a busy machine its time
jest.setTimeout(60_000);
configure({ asyncUtilTimeout: 20_000 });

type HostName = Parameters<typeof playSandbox>[0];

/**
 * Asking for the route before the navigation container is ready would give nothing useful, so
 * undefined stands for "not yet" and waitFor tries again.
 */
const shownRoute = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
// the first start also loads the navigators, which takes a busy machine its time
const shows = (route: string | undefined) =>
  waitFor(() => expect(shownRoute()).toBe(route), { timeout: 4000 });
const loadingText = 'Loading your car data…';

function open() {
  const store = createStore();
  render(
    <Provider store={store}>
      <ModalProvider>
        <Init />
      </ModalProvider>
    </Provider>,
  );
  return store;
}

/** A device on which one of the sandbox's hosts is signed in. */
function signedInAs(name: HostName, stored: Record<string, string> = {}) {
  const { user, abTest } = playSandbox(name);
  // The sandbox host's own experiment comes last and so can switch car_onboarding off again.
  const options = { car_onboarding: true, ...abTest };
  fakeHttp.answer('/feature_config/control', { status: true, options });
  const items = { 'vl-auth-token': user.auth_token, ...stored };
  Object.entries(items).forEach(([key, value]) => fakeStorage.items.set(key, value));
}

afterEach(() => {
  Object.assign(fakeDirection, { now: false, forced: undefined });
  fakeApp.reset();
});

// The second column is extra storage. Only fp2Submitted without fp3Submitted counts as half done
// and leads to the second form; with both set the host gets the first form again. The current
// route is the innermost one, so BaselineProfileStack shows up as its screen BaselineProfile.
test.each<[HostName, Record<string, string>, string]>([
  ['two cars', {}, 'HomeScreen'],
  ['no car yet', {}, 'CarDetailsNewForm'],
  ['no car yet', { fp2Submitted: 'true' }, 'CarDetailsNewForm2'],
  ['no car yet', { fp2Submitted: 'true', fp3Submitted: 'true' }, 'CarDetailsNewForm'],
  ['no car, and its certificate comes first', {}, 'RCUpload'],
  ['no car, in Indonesia', {}, 'AddCarDetails'],
  ['a car that is being reviewed', {}, 'ThankYouScreen'],
  ['a car without its profile', {}, 'BaselineProfile'],
  ['a new car without a place', {}, 'AddListingLocationNewNew'],
  ['a new car without dates', {}, 'DateTimeSelectionScreen'],
  ['a new car with its first listing', {}, 'BaselineProfile'],
])('a host with %s (%j) begins at %s', async (name, stored, route) => {
  signedInAs(name, stored);
  open();
  await shows(route);
});

// 101 is one of the host's cars and is selected. 999 matches none, so the last car of the list,
// 102, is taken.
test.each([
  ['101', 101],
  ['999', 102],
])('of the cars, the stored %s selects %i', async (stored, selected) => {
  signedInAs('two cars', { CAR_ID: stored });
  const store = open();
  await shows('HomeScreen');
  expect(store.getState().App.carId).toBe(selected);
  // With 999 stored, a profile is asked for twice: first for 999, beside the list of cars, then
  // for 102. Only the last request tells which car was used.
  expect(fakeHttp.sent('/baseline_profile_check').at(-1)?.url).toMatch(`car_id=${selected}`);
});

test('a stored session is restored once, and loading lasts until all of it is there', async () => {
  signedInAs('two cars');
  // Keeps one answer back, so the loading text can be seen while the other requests have already
  // gone out.
  const release = hold('/homepage/config_data', { status: true });
  open();
  await waitFor(() => expect(fakeHttp.sent('/baseline_profile_check')).toHaveLength(1));
  expect(await screen.findByText(loadingText)).toBeTruthy();
  await act(async () => release());
  await shows('HomeScreen');
  // the dashboard's calls begin before its screen is there, which doesn't repeat them
  const ofHome = ['/action_cards', '/homepage/listings', '/banners'];
  // Waits for this request before counting the others, since a repeated call could otherwise come
  // after the check.
  await waitFor(() => expect(fakeHttp.sent('/get_car_form')).toHaveLength(1));
  for (const path of [
    '/cars_list',
    '/users/details',
    '/control',
    '/baseline_profile_check',
    ...ofHome,
  ]) {
    expect(fakeHttp.sent(path)).toHaveLength(1);
  }
  expect(fakeChat).toMatchObject({
    connections: 1,
    user: { id: 'host-1', nickname: 'Asha Velari' },
  });
});

test('an A/B test that never answers holds up no host who has his car', async () => {
  signedInAs('two cars');
  // The experiment's options matter only to a host without a car, so the route of one with cars
  // must not wait for them.
  hold('/feature_config/control', {});
  open();
  await shows('HomeScreen');
});

test('a first visit shows the landing page, whatever the servers do', async () => {
  fakeHttp.fail('');
  open();
  await shows('OnboardingLanding');
  expect(fakeStorage.items.get('isFirstOpen')).toBe('true');
  expect(fakeStorage.items.get('SESSION_ID')).toMatch(/^\w{16}$/);
  // Matching against an array also checks its length, so the event must have been sent exactly
  // once.
  expect(fakeAttribution.events).toMatchObject([{ name: 'first_application_opened' }]);
  expect(fakeAnalytics.activities()).toContain('first_application_opened');
});

describe('a session that could not be restored', () => {
  // The columns are the case, the answer's body, its HTTP status, the texts and the buttons
  // expected. The refused session is the one case without RETRY.
  test.each<[string, object | string, number, string[], string[]]>([
    ['an own title', { status: 0, error_title: 'T', msg: 'M' }, 400, ['T', 'M'], ['RETRY']],
    ['a message', { message: 'M' }, 400, ['M'], ['RETRY', 'Login again']],
    ['a gateway failure', '<html>', 503, ['503', 'Service Unavailable'], ['RETRY']],
    ['nothing readable', 'oh', 500, ['Please try again.', 'Something went wrong'], ['RETRY']],
    ['a refused session', { error_code: 1018, message: 'M' }, 401, ['M'], ['Login again']],
  ])('says so: %s', async (_, answer, status, texts, buttons) => {
    signedInAs('two cars');
    // Set after signedInAs, so that it replaces the sandbox's good answer for this path.
    fakeHttp.answer('/users/details', answer, status);
    open();
    await waitFor(() => screen.getByText(texts[0]));
    for (const text of [...texts, ...buttons]) expect(screen.getByText(text)).toBeTruthy();
    // Checks both ways: RETRY must be missing exactly where the row doesn't list it.
    expect(screen.queryByText('RETRY') === null).toBe(!buttons.includes('RETRY'));
  });

  test('is tried again', async () => {
    signedInAs('two cars');
    fakeHttp.answer('/cars_list', '', 503);
    open();
    const retry = await screen.findByText('RETRY');
    // Brings back the sandbox's answers before the press, so that the second attempt no longer
    // meets the 503.
    signedInAs('two cars');
    fireEvent.press(retry);
    await shows('HomeScreen');
  });

  test('ends with a new sign-in', async () => {
    signedInAs('two cars');
    fakeHttp.answer('/cars_list', { error_code: 1018, message: 'M' }, 401);
    open();
    fireEvent.press(await screen.findByText('Login again'));
    await waitFor(() => expect(fakeApp.restarts).toBe(1));
    // There is no second open(), so the landing page has to appear in the tree that is already
    // rendered.
    await shows('OnboardingLanding');
    expect(fakeStorage.items.has('vl-auth-token')).toBe(false);
    expect(fakeAlerts.shown).toEqual([]);
  });
});

// The columns are the stored language, the direction at the start, the direction forced, the
// restarts and the language in the store. A restart is due only when language and layout disagree:
// ar_EG in a left-to-right layout forces true and restarts once, while in a right-to-left one
// nothing happens. fil_PH ends as en_IN.
test.each([
  ['ar_EG', false, true, 1, 'ar_EG'],
  ['ar_EG', true, undefined, 0, 'ar_EG'],
  ['hi_IN', true, false, 1, 'hi_IN'],
  ['fil_PH', false, undefined, 0, 'en_IN'],
])('%s, laid out right to left: %s', async (stored, now, forced, restarts, locale) => {
  fakeHttp.fail('');
  fakeDirection.now = now;
  fakeStorage.items.set('APP_LOCALE', stored);
  const store = open();
  await shows('OnboardingLanding');
  expect(store.getState().Locale.locale).toBe(locale);
  expect([fakeDirection.forced, fakeApp.restarts]).toEqual([forced, restarts]);
});

test('a host who picked no language here reads his own from the first screen on', async () => {
  signedInAs('Egypt');
  hold('/homepage/alerts', {}); // what the home screen makes of the server's language comes later
  const store = open();
  await shows('HomeScreen');
  expect(store.getState().Locale.locale).toBe('ar_EG');
  // No APP_LOCALE was stored, so ar_EG can't come from the device; it still turns the layout and
  // costs one restart.
  expect([fakeDirection.forced, fakeApp.restarts]).toEqual([true, 1]);
});

test('a language that the server refuses is laid out all the same', async () => {
  signedInAs('two cars');
  const store = open();
  await shows('HomeScreen');
  // Set only once the home screen is there, so the refusal meets the language change below and not
  // the start.
  fakeHttp.answer('/set_locale', { status: false, message: 'no' });
  fakeStorage.items.set('APP_LOCALE', 'ar_EG');
  await act(async () => void store.dispatch({ type: 'SET_LOCALE', payload: 'ar_EG' }));
  await waitFor(() => expect(fakeDirection.forced).toBe(true));
  // The server gets only the language part, so ar_EG is sent as ar.
  expect(fakeHttp.sent('/set_locale')[0].url).toMatch(/langCode=ar$/);
});
