/*
 * Draws the bottom tabs, one stack for each mounted tab route, under the app's own `TabBar`. The
 * navigator's header is off here.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { useMountedRoutes } from './routes/mounted-routes';
import { keptBehind, whileOpen } from './stack';
import { AccountStack } from './stacks/account';
import { BookingStack, SendBirdStack } from './stacks/bookings';
import { CarControlsStack } from './stacks/cars';
import { InvoiceStack } from './stacks/earnings';
import { HomeStack } from './stacks/home';
import { ListingStack } from './stacks/listings';
import { TabBar } from './tab-bar';

const Tabs = createBottomTabNavigator();

/**
 * The keys are route names: a tab that can be mounted needs its stack here under the same name.
 */
const stacks = {
  HomeStack,
  BookingStack,
  ListingStack,
  InvoiceStack,
  CarControlsStack,
  SendBirdStack,
  AccountStack,
};

/** Home alone stays while another tab shows. */
export function AppTabStack() {
  // Their order is that of the tabs, and back from another tab leads to the first of them.
  const names = useMountedRoutes('AppTabStack');
  return (
    <Tabs.Navigator
      tabBar={(props) => <TabBar {...props} />}
      backBehavior="firstRoute"
      screenOptions={{ headerShown: false }}
    >
      {names.map((name) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={stacks[name]}
          layout={name === 'HomeStack' ? keptBehind : whileOpen}
        />
      ))}
    </Tabs.Navigator>
  );
}
