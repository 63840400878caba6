import {
  type ParamListBase,
  type RouteProp,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';

import { BackArrow } from '@/components/header/back-arrow';
import { BackButton } from '@/components/header/back-button';
import { type HeaderOptions, ScreenHeader } from '@/components/header/screen-header';
import { theme } from '@/theme/theme';
import type { Strings } from '@/translations/tables/strings';
import { translate, type Section } from '@/translations/translate';

import { InReach } from './in-reach';
import { mounts, type NavigatorName } from './routes/mounts';
import type { RouteName, RouteParams } from './routes/params';
import { screens } from './screens';

/** The routes that a navigator mounts. */
export type RoutesOf<Name extends NavigatorName> = (typeof mounts)[Name][number];

export type Given<Name extends RouteName> = Partial<NonNullable<RouteParams[Name]>>;

export const title = <S extends Section>(section: S, key: keyof Strings[S]) => ({
  title: translate(section, key),
});

export const noHeader = () => ({ headerShown: false });

/** The in-app web view draws its own header, and is there at once. */
export const webPage = () => ({ headerShown: false, animation: 'none' as const });

export const lightHeader: HeaderOptions = {
  headerStyle: { backgroundColor: theme['color-background-white'] },
  headerTintColor: theme['color-background-base'],
};

/** The header of sign-in and onboarding steps: a long arrow back, to a route when one is named. */
export const backArrow = (to?: RouteName) => () => ({
  ...lightHeader,
  title: '',
  headerLeft: () => <BackArrow to={to} />,
});

/** The header's back control leads to a route instead of the screen before. */
export const backTo = (route: RouteName | '' | undefined): HeaderOptions =>
  route ? { headerLeft: ({ tintColor }) => <BackButton to={route} color={tintColor} /> } : {};

interface StackHeader extends HeaderOptions {
  /** The screen appears without a transition. */
  animation?: 'none';
}

export interface StackSetup<Name extends NavigatorName> {
  /** Every route's header, worked out while drawing, so that it follows the route's parameters. */
  headers: { [Route in RoutesOf<Name>]: (params: Given<Route>) => StackHeader };
  /** What a header takes when its route says nothing else. */
  common?: HeaderOptions;
  /** The navigators among the routes. */
  inner?: { [Route in Extract<RoutesOf<Name>, NavigatorName>]: ComponentType };
  /** Screens that this stack draws in its own way. */
  ownScreens?: Partial<Record<RoutesOf<Name>, ComponentType>>;
  initialParams?: { [Route in RoutesOf<Name>]?: Given<Route> };
  /** Screens that go when another one covers them, and start afresh when they are opened again. */
  drawnWhileOpen?: readonly RoutesOf<Name>[];
}

interface Props<Name extends NavigatorName> {
  name: Name;
  setup: StackSetup<Name>;
  initialRouteName?: RoutesOf<Name>;
  /** The routes that exist now, where not all do. */
  only?: readonly RoutesOf<Name>[];
}

interface Page {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

const useIsOpen = ({ route }: Page) =>
  useNavigationState(({ routes, index }) => routes[index].key === route.key);

const WhileOpen = (page: Page) => (useIsOpen(page) ? page.children : null);
const KeptBehind = (page: Page) => <InReach reached={useIsOpen(page)}>{page.children}</InReach>;

/** The layout of a screen that exists only while its route is the open one of its navigator. */
export const whileOpen = (page: Page) => <WhileOpen {...page} />;

/** The layout of a screen that stays behind the open one. */
export const keptBehind = (page: Page) => <KeptBehind {...page} />;

/** What the navigator's own route was opened with, without what it hands on to an inner route. */
export function useOwnParams(): object {
  const { screen, params, initial, pop, merge, path, state, ...own } = (useRoute().params ??
    {}) as Record<string, unknown>;
  return own;
}

/** The header over a navigator also knows what the screen inside was opened with. */
const withInner = (params: { params?: object } = {}) => ({ ...params.params, ...params });

const Stack = createNativeStackNavigator();

/** The stack of the routes that `mounts` lists. What a stack is opened with, its first screen gets. */
export function RouteStack<Name extends NavigatorName>({
  name,
  setup: { headers, common, inner, initialParams, drawnWhileOpen, ownScreens = {} },
  initialRouteName,
  only = mounts[name],
}: Props<Name>) {
  const own = useOwnParams();
  const components: Record<string, ComponentType> = { ...screens, ...inner, ...ownScreens };
  const first = initialRouteName ?? only[0];
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{
        header: (props) => <ScreenHeader {...props} />,
        contentStyle: { backgroundColor: theme['color-background-white'] },
        ...common,
      }}
    >
      {only.map((route) => (
        <Stack.Screen
          key={route}
          name={route}
          component={components[route]}
          options={({ route: { params } }) =>
            headers[route](withInner(params) as Given<RoutesOf<Name>>)
          }
          initialParams={{ ...(route === first && own), ...initialParams?.[route] }}
          layout={drawnWhileOpen?.includes(route) ? whileOpen : undefined}
        />
      ))}
    </Stack.Navigator>
  );
}

/** A stack that always has all its routes. */
export function createStack<Name extends NavigatorName>(name: Name, setup: StackSetup<Name>) {
  return function RoutesInStack() {
    return <RouteStack name={name} setup={setup} />;
  };
}
