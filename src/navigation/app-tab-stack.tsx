import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { showsNewScreen } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';

import { mounts } from './routes/mounts';
import { whileOpen, type RoutesOf } from './stack';
import { AccountStack } from './stacks/account';
import { BookingStack, SendBirdStack } from './stacks/bookings';
import { CarControlsStack } from './stacks/cars';
import { InvoiceStack } from './stacks/earnings';
import { HomeStack } from './stacks/home';
import { ListingStack } from './stacks/listings';
import { TabBar } from './tab-bar';

const Tabs = createBottomTabNavigator();

const stacks = {
  HomeStack,
  BookingStack,
  ListingStack,
  InvoiceStack,
  CarControlsStack,
  SendBirdStack,
  AccountStack,
};

/** Which tabs there are follows the host's programme and country. Home alone stays while another shows. */
export function AppTabStack() {
  const newScreens = useAppSelector(showsNewScreen);
  const newLandingPage = useAppSelector(({ Home }) => Home.configInfo.new_landing_page_enabled);
  const missing: RoutesOf<'AppTabStack'>[] = [
    newScreens ? 'ListingStack' : 'BookingStack',
    newLandingPage ? 'InvoiceStack' : 'SendBirdStack',
  ];
  return (
    <Tabs.Navigator
      tabBar={(props) => <TabBar {...props} />}
      backBehavior="firstRoute"
      screenOptions={{ headerShown: false }}
    >
      {mounts.AppTabStack.filter((name) => !missing.includes(name)).map((name) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={stacks[name]}
          layout={name === 'HomeStack' ? undefined : whileOpen}
        />
      ))}
    </Tabs.Navigator>
  );
}
