/*
 * Runs the popup host against a real store, with fakes for HTTP and the app store and a recorder
 * for navigation. `show` puts popups into the store and renders the host, then a test presses
 * buttons or moves fake time on. What counts is which popup is seen next, how far `alertToShow`
 * has come, and what was sent or opened.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { homeAlertPopup } from '@/core/home/alert-types';
import { createStore } from '@/core/store/store';
import { fakeAppStore } from '@/platform/app-store/fake';
import { fakeHttp } from '@/platform/http/fake';
import { recordNavigation } from '@/test/navigation';

import { HomepageAlerts } from './homepage-alerts';

const Stack = createNativeStackNavigator();
const Home = () => <HomepageAlerts isTheirTurn isMainHome />;

/** Shows the host what the server says, with a last popup behind it. */
function show(...popups: object[]) {
  const store = createStore();
  fakeHttp.answer('', { status: true });
  // The extra popup proves that the queue moved on, because its text is seen only after those
  // before it have gone. With `show()` alone it is the first.
  const items = [...popups, { popup_name: 'booking_allocation', main_text: 'The last one' }];
  const read = items.map((popup) => homeAlertPopup(popup));
  store.dispatch({ type: 'HOME_ALERT_POPUPS_RECEIVE', items: read });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          {/* from there every route of the app can be found */}
          <Stack.Screen name="AppStack" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { store, visits: recordNavigation() };
}

/**
 * Moving the time inside act lets the state changes of the timers render before the next
 * expectation. The async form also lets promises settle between timers.
 */
const later = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

// Set before each render, because popups start their timers when they mount.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * These values come back in the expected routes: `car_id` as `carId: 4`, the booking key as
 * `booking_id: 'K1'`.
 */
const metadata = { car_id: 4, booking_confirmation_key: 'K1', app_page: 58 };
const sends = { url: '/v1/ack', method: 'post' };

// Each row holds the test's name, the button's action, the number of requests to '/v1/ack', and
// the routes opened with their params. The 'dance' row has a url too, yet sends nothing: the type
// decides.
test.each([
  ['tells the server', { type: 'api_call', ...sends }, 1, []],
  [
    'opens the checklist after a trip',
    { type: 'deeplink', url: '35' },
    0,
    [['ChecklistScreen', { checklistParams: { checklist_type: '12', booking_id: 'K1' } }]],
  ],
  [
    'opens the checklist before a trip',
    { type: 'deeplink', url: '36' },
    0,
    [['ChecklistScreen', { checklistParams: { checklist_type: '16' } }]],
  ],
  ['opens a screen', { type: 'deeplink', url: '27' }, 0, [['CarRatingsScreen', { carId: 4 }]]],
  ['does both', { type: 'api_call_deeplink', ...sends }, 1, [['ListingTab', { carId: 4 }]]],
  ['knows no such action', { type: 'dance', ...sends }, 0, []],
  ['has no action', undefined, 0, []],
])('a button that %s moves on, once', async (_, action, sent, opened) => {
  const cta = { title: 'Go on', action };
  const { store, visits } = show({ popup_name: 'shadow_ban', main_text: 'One', cta, metadata });
  // Kept in a variable, so that the second press hits the same button while the popup is leaving.
  const button = screen.getByText('Go on');
  fireEvent.press(button);
  fireEvent.press(button);
  await later(500);
  expect(screen.getByText('The last one')).toBeTruthy();
  // One step for two presses; if both had counted, the index would be 2.
  expect(store.getState().Home.alertToShow).toBe(1);
  expect(fakeHttp.sent('/v1/ack')).toHaveLength(sent);
  // For arrays toMatchObject compares the length too, so an empty list means that no screen was
  // opened.
  expect(visits).toMatchObject(opened.map(([name, params]) => ({ name, params })));
});

test('a celebration ends after its seconds, or at once when the host closes it', async () => {
  const popup = { popup_name: 'payout_celebration', show_close_button: true };
  const { store } = show(
    { ...popup, main_text: 'Money', duration: 3 },
    { ...popup, main_text: 'More money', duration: 3 },
  );
  // The popup lasts 3 seconds: at 2900 ms it is still there, and at 3400 ms the second one has
  // taken its place.
  await later(2900);
  expect(screen.getByText('Money')).toBeTruthy();
  await later(500);
  fireEvent.press(screen.getByLabelText('Close'));
  // Waits past the 3 seconds of the closed popup. If its timer still counted, the index would be 3
  // instead of 2.
  await later(5000);
  expect(store.getState().Home.alertToShow).toBe(2);
});

test.each([true, false])(
  'a review that the system shows (%s) or doesn’t moves on',
  async (shows) => {
    fakeAppStore.showsReview = shows;
    show({ popup_name: 'app_rating' });
    // Long enough for the 1000 ms that the popup waits on Android before it asks.
    await later(1500);
    expect(screen.getByText('The last one')).toBeTruthy();
  },
);

test('the offer of a number for guests goes before the popups, which stay', async () => {
  const { store } = show();
  // `void` keeps act from getting the dispatched action as a return value.
  act(() => void store.dispatch({ type: 'SHOW_HIDE_SUPPORT_NUMBER_POPUP', show: true }));
  await later(500);
  expect(screen.queryByText('The last one')).toBeNull();
  fireEvent.press(screen.getByLabelText('Close'));
  await later(500);
  expect(screen.getByText('The last one')).toBeTruthy();
});
