import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';

import { apiEndpoints } from '@/core/api/endpoints';

import { type Around, findPlace, findPlaceIn, type Place } from './find-place';
import { mounts, type NavigatorName } from './mounts';
import type { RouteName, RouteParams, WebPage } from './params';

/** The root container's handle; its `current` is empty until the container is drawn. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** A navigator also takes the inner route to open, for callers that must have that navigator. */
type Inside = { screen: RouteName; params?: object };

type ParamsOf<Name extends RouteName> =
  RouteParams[Name] | (Name extends NavigatorName ? Inside : never);

export type Navigate = <Name extends RouteName>(
  name: Name,
  ...params: undefined extends RouteParams[Name] ? [params?: ParamsOf<Name>] : [ParamsOf<Name>]
) => void;

/** Routes that some callers know by another name. */
const aliases: Partial<Record<RouteName, () => WebPage>> = {
  CustomWebViewBank: () => ({ url: apiEndpoints.GET_BANK_PAGE_URL, title: '', setCity: true }),
  CustomWebViewPan: () => ({ url: apiEndpoints.GET_PAN_PAGE_URL, title: '', setCity: true }),
};

/** The navigators around the screen that shows, innermost first. */
function aroundShownScreen(): NavigationState[] {
  const around: NavigationState[] = [];
  let state = navigationRef.current?.getRootState() as NavigationState | undefined;
  while (state?.routeNames) {
    around.unshift(state);
    state = state.routes[state.index].state as NavigationState | undefined;
  }
  return around;
}

/** Returning to a route that is already in its stack keeps its parameters when none come. */
const how = (name: RouteName, params?: object) => ({
  pop: true,
  merge: !params && !(name in mounts),
});

/** `below` names the routes that a stack must hold under the one that is opened. */
export function openPlace(
  { navigator, path }: Place,
  params?: object,
  below: Partial<Record<RouteName, RouteName>> = {},
) {
  const paramsOf = ([name, next, ...rest]: RouteName[]): object | undefined =>
    next
      ? {
          screen: next,
          params: paramsOf([next, ...rest]),
          initial: (below[name] ?? next) === next,
          ...how(next, params),
        }
      : params;
  navigationRef.current?.dispatch({
    ...CommonActions.navigate(path[0], paramsOf(path), how(path[0], params)),
    target: navigator.key,
  });
}

/** Opens a route for a caller inside `around`; one that the host can't reach stays closed. */
export function openRoute(
  name: RouteName,
  params?: object,
  around: readonly Around[] = aroundShownScreen(),
): void {
  const alias = aliases[name];
  if (alias) return openRoute('CustomWebView', alias(), around);

  // home is there already: what its stack is opened with has to reach the screen
  if (name === 'HomeStack' && params && !('screen' in params)) {
    return openRoute(name, { screen: 'HomeScreen', params }, around);
  }

  const inside = name in mounts && params && 'screen' in params ? (params as Inside) : undefined;
  const place = inside ? findPlaceIn(name, inside.screen, around) : findPlace(name, around);
  if (place) openPlace(place, inside ? inside.params : params);
}

/** For code outside the screens: goes on from the screen that shows. Screens use `useAppNavigation`. */
export const navigationService: { navigate: Navigate } = {
  navigate: (name, ...[params]) => openRoute(name, params as object),
};
