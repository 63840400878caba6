/*
 * Tests the whole calculator against the sandbox's answers, with fake timers, location and
 * analytics. Each test opens it with Bangalore as the city, acts through the visible buttons and
 * fields, lets time pass, and then compares the shown amounts, the reported events or the form.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store/store';
import { type HandedOver, takeOver } from '@/navigation/routes/hand-over';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeLocation } from '@/platform/location/fake';
import { playSandbox } from '@/test/sandbox';

import { whiteCalculator } from './calculator-theme';
import { EarningsCalculator } from './earnings-calculator';
import type { SharingPlace } from './use-sharing-place';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Moves the fake clock inside act, so that timers, the promises between them and the renders that
 * follow are done before the next line.
 */
const settle = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));
/**
 * Finds the range of the basic view only when both amounts are there, so it throws while the wheel
 * is shown. The view renders the range as a single string, which makes the cast hold.
 */
const amounts = () => screen.getByText(/^₹\d+ - ₹\d+$/).props.children as string;
/**
 * Opens the sheet of a field, picks an option by its exact name, and waits for the new earnings.
 */
const choose = async (field: RegExp, option: string) => {
  fireEvent.press(screen.getByRole('button', { name: field }));
  fireEvent.press(screen.getByRole('radio', { name: option }));
  await settle();
};

/**
 * The city is put into the store before rendering, so the calculator starts with it. Props from a
 * test come last and win over the defaults.
 */
async function open(props: Partial<Parameters<typeof EarningsCalculator>[0]> = {}) {
  const store = createStore();
  const payload = { APP_CITY: 'Bangalore', APP_CITY_SELECTED_LOCALLY: true };
  store.dispatch({ type: 'SET_CITY_LOCALLY', payload });
  playSandbox('two cars');
  render(
    <Provider store={store}>
      <EarningsCalculator theme={whiteCalculator} width={350} propCountry="India" {...props} />
    </Provider>,
  );
  await settle();
}

test('the earnings follow the city, the car and the days; the days are reported once they stay', async () => {
  // Without a place for the device the city button is shown, which this test presses further down.
  fakeLocation.answers = [{ failure: 1 }];
  const cities: string[] = [];
  await open({ cb: (city) => cities.push(city) });
  const atFirst = amounts();
  await choose(/Car Model/, 'Talus');
  const ofTalus = amounts();
  expect(ofTalus).not.toBe(atFirst);
  await choose(/Bangalore/, 'Jaipur');
  expect(amounts()).not.toBe(atFirst);
  expect(cities).toEqual(['bangalore', 'jaipur']);

  // Drops the events of the choices above, so that the list at the end holds those of the days
  // alone.
  fakeAnalytics.reset();
  const before = amounts();
  // The steps come 300 ms apart, too close together to be reported one by one.
  for (const actionName of ['decrement', 'decrement', 'decrement']) {
    fireEvent(screen.getByRole('slider'), 'accessibilityAction', { nativeEvent: { actionName } });
    await settle(300);
  }
  await settle();
  expect(amounts()).not.toBe(before);
  // Exactly one event is allowed, and it carries the last value, 27.
  expect(fakeAnalytics.activities()).toEqual([
    expect.stringMatching(/^add_car_calc_days_27_city_Jaipur_brand_Aster_model_Pico_minEarning_/),
  ]);
});

test('a place that is picked on the map replaces the one where the device is', async () => {
  const navigate = jest.fn();
  await open({ navigation: { navigate } });
  const here = amounts();
  fireEvent.press(screen.getByRole('button', { name: /Sharing Location/ }));
  // The place goes to the map screen as a route parameter, along with the callback for the new
  // one.
  const [route, { setLocation }] = navigate.mock.lastCall;
  expect(route).toBe('EditLocation');
  const picked = { latitude: 12.97, longitude: 77.4, address: 'Kengeri' };
  // Plays the part of the map screen: takeOver turns the handed-over value back into the function,
  // and act covers the state it sets.
  act(() => takeOver(setLocation as HandedOver<(place: SharingPlace) => void>)(picked));
  await settle();
  expect(screen.getByText('Kengeri')).toBeTruthy();
  expect(amounts()).not.toBe(here);
  // without an answer for the place the city's earnings count
  fakeHttp.fail('/v2/car_onboardings/earning_calculator');
  await choose(/Car Model/, 'VX');
  expect(amounts()).toMatch(/^₹/);
});

test('a loan for another car begins anew', async () => {
  await open();
  fireEvent.press(screen.getByText('Switch to Advance calculator'));
  fireEvent.changeText(screen.getByLabelText('Downpayment Amount'), '100000');
  fireEvent.changeText(screen.getByLabelText('Rate of Interest'), '9');
  // A tenure of 0 is below its limit, so two good fields aren't enough.
  fireEvent.changeText(screen.getByLabelText('Loan Tenure'), '0');
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Loan Tenure'), '48');
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  expect(screen.getByText('(A-B) Monthly Net Income')).toBeTruthy();
  // The new make mounts the loan form again, which empties the fields as well as the result.
  await choose(/Car Make/, 'Corvo');
  expect(screen.queryByText('(A-B) Monthly Net Income')).toBeNull();
  expect(screen.getByLabelText('Downpayment Amount').props.value).toBe('');
});
