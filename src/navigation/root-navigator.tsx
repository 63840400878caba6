/*
 * Draws the root of the app: one stack that fits the host's session and experiments, with
 * `CommonStack` beside it. The name of that stack goes both to the links and to the navigator, so
 * addresses are read against the routes that are mounted. The container's events drive the count
 * of screen views, and a new locale mounts the container again with the state it had.
 */
import {
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  type Theme,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';

import { screen } from '@/core/analytics/analytics';
import { tenantSettings } from '@/core/config/tenant-settings';
import { useAuth } from '@/core/session/auth-context';
import { useAppSelector } from '@/core/store/hooks';
import { layoutDirection } from '@/platform/layout-direction';
import { theme } from '@/theme/theme';

import { AppStack } from './app-stack';
import { useLinks } from './links/use-links';
import { navigationRef } from './routes/navigation-service';
import { OnboardingStack } from './stacks/car-onboarding';
import { CommonStack } from './stacks/common';
import { NewOnboardingForm } from './stacks/new-onboarding-form';
import { AuthStack, NewOnboardingStack } from './stacks/sign-in';

const Root = createNativeStackNavigator();

const stacks = { AppStack, NewOnboardingStack, AuthStack, OnboardingStack, NewOnboardingForm };

/** The one stack of the root that depends on who is signed in; it comes and goes with that. */
function useStackForHost(): keyof typeof stacks {
  const { isLoggedIn, isOnboarding } = useAuth().state;
  const { host_onboarding, car_onboarding } = useAppSelector(({ App }) => App.ab_test);
  // `isOnboarding` counts only for a signed-in host. Signed in and onboarding with
  // `car_onboarding` off, for example, gives 'OnboardingStack'.
  if (!isLoggedIn) return host_onboarding ? 'NewOnboardingStack' : 'AuthStack';
  if (!isOnboarding) return 'AppStack';
  return car_onboarding ? 'NewOnboardingForm' : 'OnboardingStack';
}

const colours: Theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    primary: theme['color-background-primary'],
    background: theme['color-background-white'],
    card: theme['color-background-white'],
    text: theme['color-text-default'],
    border: theme['color-border'],
  },
};

/** Every change to a route of another name counts as a view of a screen; the first one doesn't. */
function useScreenTracking() {
  const shown = useRef<string>(undefined);
  const name = () => navigationRef.current?.getCurrentRoute()?.name;
  return {
    onReady() {
      // This runs again when a new locale remounts the container, so the restored screen is noted
      // and not counted as a view.
      shown.current = name();
    },
    onStateChange() {
      const route = navigationRef.current?.getCurrentRoute();
      if (route && route.name !== shown.current) screen(route.name, route.params);
      shown.current = route?.name;
    },
  };
}

/**
 * Texts are looked up while drawing, so a change of language draws everything anew, at the same place.
 */
function useLanguage() {
  const locale = useAppSelector(({ Locale }) => Locale.locale);
  const [drawn, setDrawn] = useState<{ locale: string; initialState?: InitialState }>({ locale });
  if (drawn.locale !== locale) {
    // Setting state while rendering makes React start this component over before it draws its
    // children. The old container is still mounted here, so its state can be read; the next pass
    // finds equal locales and stops.
    setDrawn({ locale, initialState: navigationRef.current?.getRootState() });
  }
  return { key: drawn.locale, initialState: drawn.initialState };
}

export function RootNavigator() {
  const stack = useStackForHost();
  const { linking, onReady } = useLinks([stack, 'CommonStack']);
  const tracking = useScreenTracking();
  const { key, initialState } = useLanguage();
  return (
    <NavigationContainer
      key={key}
      initialState={initialState}
      ref={navigationRef}
      linking={linking}
      theme={colours}
      direction={layoutDirection.isRightToLeft() ? 'rtl' : 'ltr'}
      documentTitle={{
        // A title of 'Fuel' stands before the product's name with a dot between them; without a
        // title the name stands alone, with no dot.
        formatter: (options) =>
          [options?.title, tenantSettings.PRODUCT_NAME].filter(Boolean).join(' · '),
      }}
      onReady={() => {
        // The first screen must be noted before the first links are followed, or a screen that
        // they open could pass for the first one and go uncounted.
        tracking.onReady();
        onReady();
      }}
      onStateChange={tracking.onStateChange}
    >
      <Root.Navigator screenOptions={{ headerShown: false }}>
        <Root.Screen key={stack} name={stack} component={stacks[stack]} />
        <Root.Screen name="CommonStack" component={CommonStack} />
      </Root.Navigator>
    </NavigationContainer>
  );
}
