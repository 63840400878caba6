/*
 * Tests the landing screen inside its frame with a real store, while HTTP and location are faked
 * and time moves only when a test advances it. The tests cover how the visitor's city is found,
 * that a slow address holds up neither the page nor a manual choice, and that late answers for an
 * earlier city are dropped. Each test prepares its answers before opening the screen, since the
 * requests start from there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store/store';
import { fakeHttp } from '@/platform/http/fake';
import { fakeLocation } from '@/platform/location/fake';
import type { PositionAnswer } from '@/platform/location/types';
import { hold, playSandbox } from '@/test/sandbox';

import { OnboardingFrame } from '../frame/onboarding-frame';

import { LandingScreen } from './landing-screen';

beforeEach(() => {
  jest.useFakeTimers();
  playSandbox('no car yet');
});
afterEach(() => jest.useRealTimers());

/**
 * Advances the fake clock inside act, so that timers, promises and the renders they cause are done
 * before the next check. A pause of 0 only lets pending work finish.
 */
const pause = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));
const here: PositionAnswer = { found: { latitude: 19.07, longitude: 72.87 } };
/**
 * The city sits in the third entry, after two empty ones, so the code under test has to look past
 * entries without one.
 */
const addressIn = (city?: string) => ({ data: [{}, {}, { city, country: 'India' }] });
const cityButton = (name: string) => screen.queryByRole('button', { name: `City: ${name}` });

/**
 * Taking a store lets a test open the screen a second time with the state of the first.
 */
function open(store = createStore()) {
  const { unmount } = render(
    <Provider store={store}>
      <OnboardingFrame>
        <LandingScreen />
      </OnboardingFrame>
    </Provider>,
  );
  const city = () => store.getState().UserLocale.userSelectedLocale;
  return { store, city, unmount };
}

// The columns are the position, the address answer, the city on the button, the city in the store,
// and whether it is merely the usual one. In the second row the button keeps the name BENGALURU
// while the store holds Bangalore.
test.each<[string, PositionAnswer, object, string, string, boolean]>([
  ['is where he is', here, addressIn('Mumbai'), 'Mumbai', 'Mumbai', false],
  ['may have two names', here, addressIn('BENGALURU'), 'BENGALURU', 'Bangalore', false],
  ['is the usual one without a position', { failure: 1 }, {}, 'Bangalore', 'Bangalore', true],
  ['is the usual one without an address', here, { data: [{}] }, 'Bangalore', 'Bangalore', true],
])("a visitor's city %s", async (_, position, address, shown, stored, isUsual) => {
  fakeLocation.answers = [position];
  fakeHttp.answer('/address', address);
  const { city } = open();
  await pause(0);
  expect(cityButton(shown)).toBeTruthy();
  expect(city()).toMatchObject({ APP_CITY: stored, APP_CITY_SELECTED_LOCALLY: isUsual });
});

test('the page waits for nobody, and a city that was picked stays', async () => {
  fakeLocation.answers = [here, here];
  // The address is held back until findAddress is called, which makes it arrive after the
  // visitor's own choice.
  const findAddress = hold('/address', addressIn('Mumbai'));
  const { store, city, unmount } = open();
  await pause(500);
  // After 500 ms the page still waits for a city, but the cars are already requested for the usual
  // one. By 2500 ms the page has given up waiting and shows Bangalore.
  expect(fakeHttp.sent('/get_landing_page')).toHaveLength(0);
  expect(fakeHttp.sent('/earning_calculator')[0].url).toContain('city=bangalore&locale=en');
  await pause(2000);
  expect(screen.getByText('Share it in Bangalore when it’s parked')).toBeTruthy();

  fireEvent.press(cityButton('Bangalore')!);
  await pause();
  fireEvent.changeText(screen.getByLabelText('Search City'), 'ho-chi');
  await pause();
  fireEvent.press(screen.getByRole('radio', { name: 'Ho Chi Minh City' }));
  // The address found now says Mumbai, and must not replace the city picked a moment ago.
  findAddress();
  await pause();
  const picked = { APP_CITY: 'ho-chi-minh-city', APP_COUNTRY: 'Vietnam' };
  expect(city()).toMatchObject(picked);
  // The button cuts a long name after ten characters.
  expect(cityButton('Ho Chi Min...')).toBeTruthy();

  // a change of language draws everything anew
  unmount();
  open(store);
  await pause(3000);
  expect(city()).toMatchObject(picked);
  // Two positions were prepared, but the second opening must not ask for one, as the store already
  // holds a picked city.
  expect(fakeLocation.asked).toHaveLength(1);
});

test('the latest city wins, and a page that failed can be asked for again', async () => {
  fakeLocation.answers = [{ failure: 1 }];
  fakeHttp.answer('/get_landing_page', { message: 'Closed for a minute' }, 500);
  const { store } = open();
  await pause();
  expect(screen.getByText('Closed for a minute')).toBeTruthy();

  // The retry's answer is held back so that it comes in after the one for the next city.
  const answerLate = hold('/get_landing_page', { data: [{ key: 'more_questions', title: 'Old' }] });
  fireEvent.press(screen.getByText('RETRY'));
  await pause(0);
  // The key is in capitals here, so the section appears only if keys are matched regardless of
  // case.
  fakeHttp.answer('/get_landing_page', { data: [{ key: 'MORE_QUESTIONS', title: 'New' }] });
  const payload = { APP_CITY: 'cairo', APP_COUNTRY: 'Egypt' };
  act(() => void store.dispatch({ type: 'SET_CITY_LOCALLY', payload }));
  await pause();
  // The old answer arrives last, and the page for Cairo has to stay.
  answerLate();
  await pause();
  expect(fakeHttp.sent('/get_landing_page').at(-1)?.url).toContain(
    'city=cairo&locale=en&country=egypt',
  );
  expect(screen.getByText('New')).toBeTruthy();
  expect(screen.queryByText('Old')).toBeNull();
});
