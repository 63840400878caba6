/*
 * Checks where a route opens, with hand-made navigators around the caller and the app's own mounts
 * behind them. The key of each navigator appears in the expected text, which shows the one that
 * was picked. The host's country lives in the shared store, so it is set by a dispatch and put
 * back to India after each test.
 */
import { store } from '@/core/store/store';

import { type Around, findPlace, findPlaceIn } from './find-place';
import type { RouteName } from './params';

const navigator = (key: string, ...routeNames: RouteName[]): Around => ({ key, routeNames });

const root = navigator('root', 'AppStack', 'CommonStack');
const app = navigator('app', 'AppTabStack', 'HomeStack', 'ListingStack', 'ChecklistScreen');
const tabs = navigator('tabs', 'HomeStack', 'BookingStack', 'CarControlsStack', 'AccountStack');
const account = navigator('account', 'AccountScreen', 'CarRatingsScreen');
const inAccount = [account, tabs, app, root];
/**
 * No tab navigator is around this caller, so a route inside a tab has to be reached from `app`.
 */
const onDrawerPage = [app, root];

const liveIn = (country: string) =>
  store.dispatch({ type: 'USER_SELECTED_LOCALE_RECEIVE', info: { country, locale: 'en' } });

afterEach(() => liveIn('India'));

test.each<[string, RouteName, Around[], string | undefined]>([
  ['stays in the caller’s stack', 'CarRatingsScreen', inAccount, 'account: CarRatingsScreen'],
  ['goes to the tab that has it', 'LockScreen', inAccount, 'tabs: HomeStack > LockScreen'],
  ['opens beside the tabs from there', 'LockScreen', onDrawerPage, 'app: HomeStack > LockScreen'],
  ['is found beside the tabs', 'ListingTab', inAccount, 'app: ListingStack > ListingTab'],
  ['is unknown to a signed-in host', 'NewLoginScreen', inAccount, undefined],
])('a route %s', (_, name, around, expected) => {
  const place = findPlace(name, around);
  expect(place && `${place.navigator.key}: ${place.path.join(' > ')}`).toBe(expected);
});

test('a route opens where the host’s country mounts it', () => {
  // Only the root is around, so the slice drops 'AppStack' and the route itself: ['AppStack',
  // 'ListingStack', 'ListingTab'] leaves 'ListingStack'.
  const path = (name: RouteName) => findPlace(name, [root])?.path.slice(1, -1).join(' > ');
  expect(path('ListingTab')).toBe('ListingStack');
  expect(path('NewBookingDetailsScreen')).toBe('AppTabStack > BookingStack');
  liveIn('Egypt');
  expect(path('ListingTab')).toBe('AppTabStack > ListingStack');
  expect(path('NewBookingDetailsScreen')).toBe('AppTabStack > InvoiceStack');
});

test('a caller can ask for the tabs, and gets another place where they lack the route', () => {
  const path = (name: RouteName) => findPlaceIn('AppTabStack', name, onDrawerPage)?.path;
  expect(path('HomeScreen')).toEqual(['AppTabStack', 'HomeStack', 'HomeScreen']);
  // For a host in India the listings lie beside the tabs, so the way down from the tabs fails and
  // the general search answers.
  expect(path('ListingTab')).toEqual(['ListingStack', 'ListingTab']);
});
