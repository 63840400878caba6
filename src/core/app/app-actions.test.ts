/*
 * Runs the app actions against a store whose HTTP, storage and crash log are fakes, and checks the
 * state they leave along with the requests they send. The tests that make requests first set the
 * answer of the fake, then dispatch, then wait, because the result reaches the state only after
 * the fake has answered.
 */
import { createStore } from '@/core/store/store';
import { crashLines } from '@/platform/crash-log/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeStorage } from '@/platform/storage/fake';

import { appActions } from './app-actions';

const egypt = { country: 'Egypt', phone_prefix: '+20', phone_regex: '^[0-9]{9,10}$' };
/**
 * The phone and carousel actions return nothing to await. setImmediate runs after the promise
 * callbacks already queued, so their dispatches are done by then.
 */
const settled = () => new Promise(setImmediate);

test('a car is chosen by its id, as number or text, and forgotten without one', async () => {
  const store = createStore();
  store.dispatch({ type: 'CAR_RECEIVE', items: [{ id: 42, qel: { id: 9 } }], heading: {} });
  const choose = (carId?: number | string) => {
    store.dispatch(appActions.selectCar(carId));
    const { App } = store.getState();
    return [App.carId, App.qelId, fakeStorage.items.get('CAR_ID')];
  };
  // The text "42" finds the car whose id is the number 42, yet the state keeps the id in the type
  // it was given.
  expect(choose('42')).toEqual(['42', 9, '42']);
  // No car 43 was received: it is selected all the same, with an empty `qelId` instead of the 9 of
  // the car before.
  expect(choose(43)).toEqual([43, '', '43']);
  expect(choose()).toEqual([null, '', undefined]);
  expect(fakeStorage.items.size).toBe(0);
});

test('the phone countries are asked for until they have come', async () => {
  const store = createStore();
  const ask = async () => {
    store.dispatch(appActions.fetchPhoneLocales());
    // The second dispatch comes while the first request is still under way and must not send
    // another.
    store.dispatch(appActions.fetchPhoneLocales());
    await settled();
    return store.getState().App;
  };
  fakeHttp.fail('/phone_countries');
  expect(await ask()).toMatchObject({ phoneLocaleError: true, phoneLocales: { length: 1 } });
  fakeHttp.answer('/phone_countries', { message: 'Down' }, 500);
  expect(await ask()).toMatchObject({ phoneLocaleError: true, phoneLocales: { length: 1 } });
  // The HTTP status doesn't count here: a 404 that carries the list is taken, and the entries
  // without a country and prefix are dropped.
  fakeHttp.answer('/phone_countries', { phone_countries: [egypt, null, {}] }, 404);
  expect(await ask()).toMatchObject({ phoneLocaleError: false, phoneLocales: [egypt] });
  await ask();
  // Four rounds make three requests: two failed, the third brought the list, and the fourth found
  // it there.
  expect(fakeHttp.requests).toHaveLength(3);
  expect(fakeHttp.requests[0].headers).toEqual({});
});

test('the carousel is asked for with the query of its own address alone', async () => {
  const store = createStore();
  fakeHttp.answer('', { data: [{ title: 'Share', position: 1 }] });
  store.dispatch(appActions.fetchOnboardingCarouselData());
  await settled();
  // The end of the pattern matters: with the common `PARAMS`, more would follow
  // `service_type=App`.
  expect(fakeHttp.requests[0].url).toMatch(/home_carousels\.json\?service_type=App$/);
  expect(store.getState().App.onboardingCarouselData).toMatchObject([{ title: 'Share' }]);
});

test('a version check without an answer changes nothing', async () => {
  const store = createStore();
  fakeHttp.answer('', {});
  await store.dispatch(appActions.checkForceUpdate());
  fakeHttp.fail('');
  await store.dispatch(appActions.checkForceUpdate());
  // Neither the empty answer nor the failed request may touch the version; only the failure leaves
  // a line in the crash log.
  expect(store.getState().App.minimumSupportedVersion).toBe('');
  expect(crashLines.at(-1)).toContain('error in check force update = ');
  fakeHttp.answer('', { minimum_supported_version: '6.9' });
  await store.dispatch(appActions.checkForceUpdate());
  expect(store.getState().App.minimumSupportedVersion).toBe('6.9');
});

test.each([
  ['India', { car_onboarding: false, host_onboarding: false }, false],
  ['Egypt', { car_onboarding: false }, true],
  ['Indonesia', { car_onboarding: true }, false],
  ['India', undefined, undefined],
])('in %s the switches %j turn car onboarding %s', async (country, options, car_onboarding) => {
  const store = createStore();
  store.dispatch(appActions.selectPhoneLocales({ country, phone_prefix: '+1' }));
  fakeHttp.answer('', { options });
  expect(await store.dispatch(appActions.checkABTest())).toEqual({ options });
  // The server's switches aren't taken as they stand: `host_onboarding` stays true though India's
  // first row sends false, and Egypt gets true from a false `car_onboarding`. toEqual treats an
  // undefined switch like an absent one.
  expect(store.getState().App.ab_test).toEqual({ host_onboarding: true, car_onboarding });
});

test('a failed A/B call leaves the switches, and its caller without an answer', async () => {
  const store = createStore();
  fakeHttp.fail('');
  expect(await store.dispatch(appActions.checkABTest())).toBeUndefined();
  expect(store.getState().App.ab_test).toEqual({ host_onboarding: true });
});
