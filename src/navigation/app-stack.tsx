/*
 * Draws the signed-in app as a drawer navigator whose pages are the tabs and the routes beside
 * them. The mounted routes decide which pages exist; for each, its component, header and first
 * parameters are looked up by route name. The route that the store names as the start picks the
 * first page and also shapes the onboarding headers. Each page is wrapped in `BesideMenu`, and
 * those not in `kept` go through `whileOpen` as well.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContext } from '@react-navigation/native';
import type { ComponentType } from 'react';

import { ScreenHeader } from '@/components/header/screen-header';
import { useAppSelector } from '@/core/store/hooks';
import { layoutDirection } from '@/platform/layout-direction';
import { translate } from '@/translations/translate';

import { appHeaders } from './app-headers';
import { AppTabStack } from './app-tab-stack';
import { useMountedRoutes } from './routes/mounted-routes';
import { screens } from './screens';
import { BesideMenu, SideMenu } from './side-menu';
import { whileOpen, type RoutesOf } from './stack';
import { ReferralStack } from './stacks/account';
import { SendBirdStack } from './stacks/bookings';
import {
  AddCarFeaturesStack,
  BaselineProfileStack,
  MulticarStack,
  UploadImagesStack,
  useFirstCarResult,
} from './stacks/car-onboarding';
import { AnalyticsStack } from './stacks/cars';
import { InvoiceStack, PaymentStack } from './stacks/earnings';
import { DateTimeSelectionStack, HomeStack } from './stacks/home';
import { ListingLocationStack, ListingStack } from './stacks/listings';

/**
 * Made once, outside the component: a navigator created during a render would be a new type each
 * time and lose its state.
 */
const Drawer = createDrawerNavigator();

/**
 * Looked up by route name. The type allows any string, so the compiler won't tell when a mounted
 * route has no component here; the name must match exactly. The stacks follow the spread and would
 * win over a screen of the same name.
 */
const components: Record<string, ComponentType> = {
  ...screens,
  AppTabStack,
  ReferralStack,
  MulticarStack,
  UploadImagesStack,
  HomeStack,
  AddCarFeaturesStack,
  PaymentStack,
  ListingLocationStack,
  DateTimeSelectionStack,
  ListingStack,
  SendBirdStack,
  BaselineProfileStack,
  InvoiceStack,
  AnalyticsStack,
};

/** The tabs, and the steps of a host whose car isn't complete yet, stay; every other page starts afresh. */
const kept: readonly RoutesOf<'AppStack'>[] = [
  'AppTabStack',
  'AddCarDetails',
  'AddCarInfo',
  'RCUpload',
  'AddCarForm2',
  'CarDetailsNewForm',
  'CarDetailsNewForm2',
  'ThankYouScreen',
  'Congratulations',
];

/** The frame of the signed-in app: the tabs, the pages that open beside them, and the side drawer. */
export function AppStack() {
  const startedOn = useAppSelector(({ App }) => App.initRouteName);
  const result = useFirstCarResult();
  // The order counts: the first route is where the drawer's back leads, and where the app begins
  // if `startedOn` isn't mounted.
  const routes = useMountedRoutes('AppStack');
  const headers = appHeaders(startedOn);
  // What a page gets when it is opened without parameters of its own. Those given while navigating
  // are laid over these, so `formNo: 3` holds until a caller passes another.
  const initialParams: Partial<Record<RoutesOf<'AppStack'>, object>> = {
    AddCarDetails: { initialIndex: 1, isOnboarding: false },
    AddCarInfo: { flag: 'car-details', formNo: 3 },
    AddCarForm2: { initialIndex: 2, isOnboarding: false },
    CarDetailsNewForm: { screenProgressIndex: 3 },
    CarDetailsNewForm2: { screenProgressIndex: 4, formNo: 2 },
    ThankYouScreen: result,
  };
  // `find` yields undefined for a start that isn't among the routes, and the navigator then takes
  // its first one. A name that it doesn't hold is thus never passed on.
  return (
    <Drawer.Navigator
      initialRouteName={routes.find((route) => route === startedOn)}
      backBehavior="firstRoute"
      drawerContent={({ navigation }) => (
        // the menu leads on from the drawer itself, not from the page that lies behind it
        <NavigationContext.Provider value={navigation as never}>
          <SideMenu />
        </NavigationContext.Provider>
      )}
      screenOptions={{
        swipeEnabled: false,
        overlayAccessibilityLabel: translate('common', 'close'),
        drawerPosition: layoutDirection.isRightToLeft() ? 'right' : 'left',
        // Drawn only where `headerShown` is true, which is for the routes that `appHeaders` has an
        // entry for.
        header: (props) => <ScreenHeader {...props} />,
      }}
    >
      {routes.map((route) => (
        <Drawer.Screen
          key={route}
          name={route}
          component={components[route]}
          options={() => ({ headerShown: route in headers, ...headers[route]?.() })}
          initialParams={initialParams[route]}
          layout={(page) => (
            <BesideMenu>{kept.includes(route) ? page.children : whileOpen(page)}</BesideMenu>
          )}
        />
      ))}
    </Drawer.Navigator>
  );
}
