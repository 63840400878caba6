/*
 * Runs refreshHome against a fake server and fake device storage, and checks the order of its
 * calls, its result and which language wins. Each test sets up a host with a selected car, then
 * makes calls fail or holds one back to step in while the refresh is under way. Requests, storage
 * and held calls are shared fakes, so a held call must be released before its refresh can be
 * awaited.
 */
import { FORGET_HOST } from '@/core/store/slice';
import { createStore } from '@/core/store/store';
import { fakeHttp } from '@/platform/http/fake';
import { fakeStorage } from '@/platform/storage/fake';
import { hold, playSandbox } from '@/test/sandbox';

import { fetchConfigData } from './home-parts';
import { refreshHome } from './refresh-home';

/** A host whose server speaks English, and who has chosen a language on this device. */
async function setUp(chosen?: string) {
  // The requests are emptied after the config call, so that the tests count only what the refresh
  // sends.
  const { cars } = playSandbox('two cars');
  const store = createStore();
  store.dispatch({ type: 'SELECT_CAR', carId: cars[0].id, qelId: cars[0].qel.id });
  await store.dispatch(fetchConfigData());
  fakeHttp.requests = [];
  if (chosen) choose(chosen);
  return { ...store, language: () => store.getState().Locale.locale };
}

/**
 * Writes straight to storage, so the store's locale stays as it was. Without the 'true' flag,
 * chosenLocale would ignore the locale.
 */
function choose(locale: string) {
  fakeStorage.items.set('LOCALE_SELECTED_LOCALLY', 'true').set('APP_LOCALE', locale);
}

const pause = () => new Promise((resolve) => setTimeout(resolve, 5));

/**
 * Drops the query: one path asked twice with different queries counts as a repeat.
 */
const paths = () => fakeHttp.requests.map(({ url }) => new URL(url).pathname);

test('sends the language first, then every call once, and takes the server’s language back', async () => {
  const { dispatch, getState, language } = await setUp('hi_IN');
  const release = hold('set_locale', { message: 'Saved' });
  const refresh = dispatch(refreshHome());
  await pause();
  expect(paths()).toEqual(['/associates/set_locale']);
  expect(fakeHttp.requests[0].body).toBe('{"locale":"hi"}');
  release();
  expect(await refresh).toBe(true);
  expect(new Set(paths()).size).toBe(paths().length);
  expect(language()).toBe('en_IN');
  expect(fakeStorage.items.get('APP_LOCALE')).toBe('en_IN');
  await pause(); // nothing waits for the form
  expect(getState().AddCar.formsList).toEqual(['AddCarForm1', 'AddCarForm2']);
});

test('a language that the server didn’t get stays the host’s choice', async () => {
  const { dispatch, getState } = await setUp('hi_IN');
  // sendLanguage turns this failure into `isSent: false`, so the refresh still loads everything
  // and gives true, but skips chooseLocale.
  fakeHttp.fail('set_locale');
  expect(await dispatch(refreshHome())).toBe(true);
  expect(getState().Home.listingItems).toHaveLength(2);
  expect(fakeStorage.items.get('APP_LOCALE')).toBe('hi_IN');
});

test('a language chosen in the middle stays, too', async () => {
  const { dispatch } = await setUp();
  const release = hold('homepage/listings', {});
  const refresh = dispatch(refreshHome());
  // The refresh began with no choice; its second look at storage finds "ar_EG", which differs, so
  // the server's language isn't stored.
  choose('ar_EG');
  release();
  await refresh;
  expect(fakeStorage.items.get('APP_LOCALE')).toBe('ar_EG');
});

test('a host who signs out meanwhile leaves nothing behind', async () => {
  const { dispatch, getState } = await setUp();
  dispatch({ type: 'USER_RECEIVE', info: { user_id: 1 } });
  const release = hold('support_phone_details', { status: true, support_phone: '+91 90000' });
  const refresh = dispatch(refreshHome());
  // Lets the language step end, so that the calls are under way when the host signs out.
  await pause();
  dispatch({ type: FORGET_HOST });
  release();
  expect(await refresh).toBe(false);
  expect(getState().Home.supportNumber).toBe('');
  expect(fakeStorage.items.has('APP_LOCALE')).toBe(false);
});

test('ends when every call has, whatever failed, and then takes nothing over', async () => {
  const { dispatch, getState } = await setUp();
  ['homepage/listings', 'action_cards', 'associate_popups'].forEach(fakeHttp.fail);
  const release = hold('/banners', { banners: [{ type: 'image' }] });
  const refresh = dispatch(refreshHome());
  const end = jest.fn();
  void refresh.then(end);
  await pause();
  // Failed calls alone don't end the refresh: allSettled still waits for the banners.
  expect(end).not.toHaveBeenCalled();
  release();
  expect(await refresh).toBe(false);
  expect(getState().Home.bannerInfo.banners).toHaveLength(1);
  expect(fakeStorage.items.has('APP_LOCALE')).toBe(false);
});
