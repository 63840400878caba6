/*
 * Checks that the earnings in the header belong to the car selected now, even when the answer for
 * an earlier car arrives last.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ModalProvider } from '@/components/modals/modal-provider';
import { createStore } from '@/core/store/store';
import { fakeHttp } from '@/platform/http/fake';
import { hold } from '@/test/sandbox';

import { AppHeader } from './app-header';

const earned = (main_title: number) => ({
  heading: 'This month',
  items: [{ main_title, currency: '₹' }],
});

test('the header tells what the selected car earned this month, never what another one did', async () => {
  // Months count from 0, so this is 10 February 2028, in a leap year. `setTimeout` and
  // `queueMicrotask` stay real so that asynchronous work can still finish.
  jest.useFakeTimers({ now: new Date(2028, 1, 10), doNotFake: ['setTimeout', 'queueMicrotask'] });
  const store = createStore();
  const cars = [1, 2, 3].map((id) => ({ id, name: `Car ${id}` }));
  store.dispatch({ type: 'CAR_RECEIVE', items: cars, heading: {} });
  const pick = (carId: string) =>
    act(async () => void store.dispatch({ type: 'SELECT_CAR', carId }));
  fakeHttp.answer('car_id=3', earned(1500));
  // The answer for car 2 is kept back until `late` is called.
  const late = hold('car_id=2', earned(950));
  await pick('2');
  render(
    <Provider store={store}>
      <ModalProvider>
        <NavigationRouteContext value={{ key: 'home', name: 'HomeScreen' }}>
          <AppHeader />
        </NavigationRouteContext>
      </ModalProvider>
    </Provider>,
  );
  await pick('3');
  // Car 3 is selected by now, so the 950 of car 2 must be dropped and the 1500 stay, shown as
  // 1.5K.
  await act(async () => late());
  expect(screen.getByLabelText('This month ₹ 1.5K')).toBeTruthy();
  expect(screen.getByText('Car 3')).toBeTruthy();
  // The slashes are encoded as %2F; the range ends on the 29th.
  expect(fakeHttp.requests[0].url).toContain('start_date=01%2F02%2F2028&end_date=29%2F02%2F2028');
  jest.useRealTimers();
});
