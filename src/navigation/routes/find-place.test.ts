import type { NavigationState } from '@react-navigation/native';

import { findPlace, findPlaceIn } from './find-place';
import type { RouteName } from './params';

/** A navigator as the navigation library keeps it, with the open route and what lies inside it. */
const navigator = (key: string, routeNames: RouteName[], open: RouteName, state?: object) =>
  ({ key, routeNames, routes: [{ name: open, state }] }) as unknown as NavigationState;

const account = navigator('account', ['AccountScreen', 'CarRatingsScreen'], 'AccountScreen');
const indiaTabs = navigator(
  'tabs',
  ['HomeStack', 'BookingStack', 'InvoiceStack', 'CarControlsStack', 'AccountStack'],
  'AccountStack',
  account,
);
const india = navigator(
  'app',
  ['AppTabStack', 'HomeStack', 'ListingStack', 'InvoiceStack', 'SendBirdStack', 'ChecklistScreen'],
  'AppTabStack',
  indiaTabs,
);
const egyptTabs = navigator(
  'tabs',
  ['HomeStack', 'ListingStack', 'CarControlsStack', 'SendBirdStack', 'AccountStack'],
  'HomeStack',
);
const egypt = navigator(
  'app',
  ['AppTabStack', 'HomeStack', 'InvoiceStack'],
  'AppTabStack',
  egyptTabs,
);
const root = navigator('root', ['AppStack', 'CommonStack'], 'AppStack', india);

const inAccount = [account, indiaTabs, india, root];
const onDrawerPage = [india, root];
const inEgypt = [egyptTabs, egypt, root];

test.each<[string, RouteName, NavigationState[], string | undefined]>([
  [
    'stays in the stack around the caller',
    'CarRatingsScreen',
    inAccount,
    'account: CarRatingsScreen',
  ],
  ['goes to the tab that mounts it', 'LockScreen', inAccount, 'tabs: HomeStack > LockScreen'],
  [
    'takes the drawer’s copy from a drawer page',
    'LockScreen',
    onDrawerPage,
    'app: HomeStack > LockScreen',
  ],
  ['finds the listings in the drawer', 'ListingTab', inAccount, 'app: ListingStack > ListingTab'],
  ['finds the listings in the tabs', 'ListingTab', inEgypt, 'tabs: ListingStack > ListingTab'],
  [
    'finds another stack where the first is missing',
    'NewBookingDetailsScreen',
    inEgypt,
    'app: InvoiceStack > NewBookingDetailsScreen',
  ],
  [
    'enters the app from beside it',
    'AccountScreen',
    [root],
    'root: AppStack > AppTabStack > AccountStack > AccountScreen',
  ],
  ['knows no way to what the host can’t open', 'NewLoginScreen', inAccount, undefined],
])('a route %s', (_, name, around, expected) => {
  const place = findPlace(name, around);
  expect(place && `${place.navigator.key}: ${place.path.join(' > ')}`).toBe(expected);
});

test('a caller can ask for the tabs’ copy, and gets the other where the tabs have none', () => {
  expect(findPlaceIn('AppTabStack', 'HomeScreen', onDrawerPage)?.path).toEqual([
    'AppTabStack',
    'HomeStack',
    'HomeScreen',
  ]);
  expect(findPlaceIn('AppTabStack', 'InvoiceScreen', inEgypt)?.path).toEqual([
    'InvoiceStack',
    'InvoiceScreen',
  ]);
});
