/*
 * Runs the whole home screen against fakes for the network, storage, alerts and the system. Each
 * test goes through open, which fills the storage and the store first and renders last, and then
 * checks what is shown, sent or stored. The fakes are shared by the tests, so a test sets the
 * values it depends on before it opens the screen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ModalProvider } from '@/components/modals/modal-provider';
import { fetchConfigData } from '@/core/home/home-parts';
import { createStore } from '@/core/store/store';
import { navigationRef, navigationService } from '@/navigation/routes/navigation-service';
import { fakeAlerts } from '@/platform/alerts/fake';
import { fakeApp } from '@/platform/app/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeStorage } from '@/platform/storage/fake';
import { hold, playSandbox } from '@/test/sandbox';

import { HomeScreen } from './home-screen';

const Root = createNativeStackNavigator();
const Tabs = createNativeStackNavigator();
const Stack = createNativeStackNavigator();

/**
 * Nested under the names that the app's routes use, so that navigationService finds HomeStack as
 * it would in the app.
 */
const HomeStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="HomeScreen" component={HomeScreen} />
  </Stack.Navigator>
);
const AppStack = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="HomeStack" component={HomeStack} />
  </Tabs.Navigator>
);

async function open() {
  const { cars } = playSandbox('one car, no bookings');
  fakeStorage.items.set('LOGIN_SESSION', JSON.stringify(new Date()));
  const store = createStore();
  store.dispatch({ type: 'CAR_RECEIVE', items: cars, heading: {} });
  store.dispatch({ type: 'SELECT_CAR', carId: cars[0].id, qelId: cars[0].qel.id });
  // Awaited before the render, so that the first drawing already has the configuration.
  await store.dispatch(fetchConfigData());
  render(
    <Provider store={store}>
      <ModalProvider>
        <NavigationContainer ref={navigationRef as never}>
          <Root.Navigator>
            <Root.Screen name="AppStack" component={AppStack} />
          </Root.Navigator>
        </NavigationContainer>
      </ModalProvider>
    </Provider>,
  );
  return store;
}

test('a host who comes with a new car is led on to share it, whatever failed on the way', async () => {
  await open();
  fakeHttp.fail('/banners');
  // Keeps the listings' answer back until release is called. Thus the next check sees the screen
  // in the middle of a refresh, when the popup has to stay away.
  const release = hold('homepage/listings', {});
  act(() => navigationService.navigate('HomeStack', { action: 'create_listing' }));
  expect(screen.queryByText('Before you share your car')).toBeNull();
  release();
  expect(await screen.findByText('Before you share your car')).toBeTruthy();
  expect(fakeHttp.sent('check_creation')).toHaveLength(1);
  // The action is used up, or it would count again at a later refresh. toEqual treats an undefined
  // key like a missing one, so either way of clearing it passes.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ action: undefined });
});

// The stored text grows by one character with each offer: nothing becomes 1, 11 becomes 111, and
// at 111 no alert is shown and the text stays.
test.each([
  [undefined, '1', 1],
  ['11', '111', 1],
  ['111', '111', 0],
])(
  'the phone’s settings for links are offered three times in all: %s',
  async (before, after, shown) => {
    fakeApp.canOpen = false;
    fakeAlerts.shown.length = 0;
    if (before) fakeStorage.items.set('APP_LINK_ALERT_SHOWN', before);
    await open();
    // the end of a refresh
    await waitFor(() => expect(fakeStorage.items.has('LOCALE_SELECTED_LOCALLY')).toBe(true));
    // Real time for an alert to turn up. The last row expects none, so there is nothing it could
    // wait for.
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(fakeAlerts.shown).toHaveLength(shown);
    expect(fakeStorage.items.get('APP_LINK_ALERT_SHOWN')).toBe(after);
    fakeApp.reset();
  },
);
