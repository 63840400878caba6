/*
 * Renders the language switch over the app's store and fake platform parts. One table checks which
 * button is marked for a country and locale; the other checks what a press leaves in storage and
 * in the store, and how often the app is restarted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store/store';
import { fakeApp } from '@/platform/app/fake';
import { fakeDirection } from '@/platform/layout-direction/fake';
import { fakeStorage } from '@/platform/storage/fake';

import { LanguageSwitch } from './language-switch';

beforeEach(() => fakeApp.reset());
// The fake direction is shared by the tests, so a right-to-left case would otherwise leak into the
// next one.
afterEach(() => {
  fakeDirection.now = false;
});

function draw(country: string, locale: string) {
  const store = createStore();
  store.dispatch({ type: 'USER_SELECTED_LOCALE_RECEIVE', info: { country, locale: 'en' } });
  store.dispatch({ type: 'SET_LOCALE', payload: locale });
  render(
    <Provider store={store}>
      <LanguageSwitch />
    </Provider>,
  );
  return store;
}

test.each([
  ['Egypt', 'en_IN', 'EN'],
  ['Egypt', 'ar_EG', 'عربى'],
  ['Vietnam', 'vi_VN', 'Tiếng Việt'],
  ['India', 'hi_IN', undefined],
  ['India', 'en_IN', undefined],
])('in %s with %s, %s is marked', (country, locale, marked) => {
  draw(country, locale);
  // The query asks for a selected button, so a title that isn't drawn at all counts as unmarked
  // too.
  const isMarked = (name: string) =>
    Boolean(screen.queryByRole('button', { name, selected: true }));
  const titles = ['EN', 'عربى', 'Tiếng Việt', 'हिंदी'];
  expect(titles.filter(isMarked)).toEqual(marked ? [marked] : []);
});

test.each([
  ['Philippines', false, 'Pilipiniko', 'en_IN', 1],
  ['Egypt', false, 'عربى', 'ar_EG', 0],
  // the start-up restarts the app for the new direction
  ['India', true, 'EN', 'en_IN', 0],
])('in %s, read right to left: %s, %s gives %s', async (...row) => {
  const [country, rightToLeft, title, locale, restarts] = row;
  fakeDirection.now = rightToLeft;
  // Starts from a locale that no row chooses, so that the expected one can only come from the
  // press.
  const store = draw(country, 'vi_VN');
  // The handler goes on after the press event returns; the awaited act lets that work run before
  // the results are read.
  await act(async () => fireEvent.press(screen.getByText(title)));
  expect(fakeStorage.items.get('APP_LOCALE')).toBe(locale);
  expect(store.getState().Locale.locale).toBe(locale);
  expect(fakeApp.restarts).toBe(restarts);
});
