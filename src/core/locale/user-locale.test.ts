/*
 * Runs the locale actions and the language call against a real store, with a fake network and a
 * fake device. Answers are queued by a part of their address, an action is dispatched, and then
 * the state or the requests that were sent are compared.
 */
import { createStore } from '@/core/store/store';
import { device } from '@/platform/device/fake';
import { fakeHttp } from '@/platform/http/fake';

import { setLocale } from './locale-actions';
import { userLocaleActions } from './user-locale-actions';
import { userLocaleApi } from './user-locale-api';

test("the host's locale and the cities don't wait for each other", async () => {
  const store = createStore();
  fakeHttp.answer('/get_locale', { country: 'INDONESIA', locale: 'id' });
  fakeHttp.answer('/country_cities', {
    cities: [{ name: 'India', cities: [{ name: 'Pune', city_link_name: 'pune' }, {}] }, null],
  });
  const cities = store.dispatch(userLocaleActions.getCountryCities());
  const locale = store.dispatch(userLocaleActions.fetchIfNeeded());
  // A second call while the first is under way gets the same promise, so the count at the end is
  // two requests, one for the locale and one for the cities.
  expect(store.dispatch(userLocaleActions.fetchIfNeeded())).toBe(locale);
  expect(await locale).toMatchObject({ country: 'INDONESIA' });
  await cities;
  // The lists must match in length too: the city without fields and the null country of the answer
  // have to be gone.
  expect(store.getState()).toMatchObject({
    App: { ab_test: { car_onboarding: false } },
    UserLocale: {
      userSelectedLocale: { country: 'INDONESIA', locale: 'id' },
      countries: { cities: [{ name: 'India', cities: [{ city_link_name: 'pune' }] }] },
    },
  });
  expect(fakeHttp.requests).toHaveLength(2);
  expect(fakeHttp.sent('/country_cities')[0].url).toMatch(/country_cities$/);
});

test('a refused locale leaves the one that was there', async () => {
  const store = createStore();
  store.dispatch(userLocaleActions.setCityLocally('pune', true));
  const before = store.getState().UserLocale.userSelectedLocale;
  expect(before).toEqual({
    APP_CITY: 'pune',
    APP_CITY_SELECTED_LOCALLY: true,
    APP_COUNTRY: 'India',
  });
  fakeHttp.answer('/get_locale', { status: false, locale: 'ar' });
  await expect(store.dispatch(userLocaleActions.fetchIfNeeded())).rejects.toMatchObject({
    status: false,
  });
  // Compares the object itself, so even an equal copy written by the refused answer would fail.
  expect(store.getState().UserLocale.userSelectedLocale).toBe(before);
});

// Success needs a message: a bare status of true is thrown by SetLang itself, while a status of
// false is refused although it has a message.
test.each([
  [{ message: 'Saved' }, true],
  [{ status: true }, false],
  [{ status: false, message: 'No such language' }, false],
])('the language is saved by %j: %s', async (answer, saved) => {
  fakeHttp.answer('/set_locale', answer);
  const call = userLocaleApi.SetLang('ar');
  await (saved ? expect(call).resolves.toEqual(answer) : expect(call).rejects.toEqual(answer));
  const [{ url, body }] = fakeHttp.requests;
  expect([url.endsWith('&langCode=ar'), body]).toEqual([true, '{"locale":"ar"}']);
});

// The device gives just its language: ar_EG becomes ar_IN, and in_ID becomes id_IN, since "in" is
// the old code for Indonesian. A chosen locale is kept whole.
test.each([
  ['chosen', 'ar_EG', 'en_IN', 'ar_EG', 'rtl'],
  ["the device's", undefined, 'in_ID', 'id_IN', 'ltr'],
  ["the device's", undefined, 'ar_EG', 'ar_IN', 'rtl'],
  ['no', undefined, '', 'en_IN', 'ltr'],
])('with %s language (%s, %s) the texts are in %s', (_, chosen, own, locale, layout) => {
  device.locale = () => own;
  const store = createStore();
  store.dispatch(setLocale(chosen));
  expect(store.getState().Locale).toEqual({ locale, layout, country: 'IN' });
});
