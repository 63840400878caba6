import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';

import { apiEndpoints } from '@/core/api/endpoints';

import { findPlace, findPlaceIn } from './find-place';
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

/** The parameters that lead a navigator on to the routes below it. */
const leadTo = ([next, ...rest]: RouteName[], params?: object): object | undefined =>
  next ? { screen: next, params: leadTo(rest, params), ...how(next, params) } : params;

/** Opens a route for a caller inside `around`, and answers whether there was one to open. */
export function openRoute(name: RouteName, params?: object, around = aroundShownScreen()): boolean {
  const alias = aliases[name];
  if (alias) return openRoute('CustomWebView', alias(), around);

  const inside = name in mounts && params && 'screen' in params ? (params as Inside) : undefined;
  const place = inside ? findPlaceIn(name, inside.screen, around) : findPlace(name, around);
  if (!place) return false;
  const [first, ...rest] = place.path;
  const given = inside ? inside.params : params;
  navigationRef.current?.dispatch({
    ...CommonActions.navigate(first, leadTo(rest, given), how(first, given)),
    target: place.navigator.key,
  });
  return true;
}

/** For code outside the screens: goes on from the screen that shows. Screens use `useAppNavigation`. */
export const navigationService: { navigate: Navigate } = {
  navigate: (name, ...[params]) => void openRoute(name, params as object),
};
