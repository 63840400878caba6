/*
 * Checks showsTabBar for stacks that already have state and for tabs known by their parameters
 * alone.
 */
import { showsTabBar } from './tab-bar-visibility';

const tab = (name: string, ...routes: string[]) => ({
  name,
  state: { routes: routes.map((route) => ({ name: route })) },
});

// In the fourth case CarRatingsScreen is passed over and BankDetailsScreen below it decides, so
// the bar is hidden.
test.each([
  [tab('HomeStack', 'HomeScreen', 'LockScreen'), true],
  [tab('BookingStack', 'BookingsScreen', 'GuestDetailsScreen'), false],
  [tab('AccountStack', 'AccountScreen', 'CarRatingsScreen'), true],
  [tab('AccountStack', 'AccountScreen', 'BankDetailsScreen', 'CarRatingsScreen'), false],
  [{ name: 'AccountStack', params: { screen: 'BankDetailsScreen' } }, false],
  [{ name: 'AccountStack' }, true],
])('the tab bar over %j: %s', (route, shown) => {
  expect(showsTabBar(route)).toBe(shown);
});
