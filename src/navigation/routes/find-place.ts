import { store } from '@/core/store/store';

import { mountedRoutes } from './mounted-routes';
import { mounts, type NavigatorName } from './mounts';
import type { RouteName } from './params';

/** What we read of a drawn navigator's state. */
export interface Around {
  key: string;
  routeNames: readonly string[];
}

/** A drawn navigator, and the way from it to the route. */
export interface Place {
  navigator: Around;
  path: RouteName[];
}

const navigators = Object.keys(mounts) as NavigatorName[];

const mountedBy = (name: RouteName): readonly RouteName[] =>
  name in mounts ? mountedRoutes(name as NavigatorName, store.getState()) : [];

/**
 * Where a route opens for a caller: in the nearest navigator around it that has the route, else where
 * the app mounts it for this host. `around` lists the navigators from the caller outwards.
 */
export function findPlace(name: RouteName, around: readonly Around[]): Place | undefined {
  const navigator = around.find(({ routeNames }) => routeNames.includes(name));
  if (navigator) return { navigator, path: [name] };
  for (const home of navigators) {
    const place = mountedBy(home).includes(name) && findPlace(home, around);
    if (place) return { ...place, path: [...place.path, name] };
  }
  return undefined;
}

/** The way down from a navigator to a route that it mounts itself or through another one. */
function wayDown(from: RouteName, to: RouteName): RouteName[] | undefined {
  const names = mountedBy(from);
  if (names.includes(to)) return [to];
  for (const name of names) {
    const rest = wayDown(name, to);
    if (rest) return [name, ...rest];
  }
  return undefined;
}

/** The same for a route inside a navigator that the caller names; anywhere when it isn't there. */
export function findPlaceIn(
  parent: RouteName,
  name: RouteName,
  around: readonly Around[],
): Place | undefined {
  const place = findPlace(parent, around);
  const way = place && wayDown(parent, name);
  return way ? { ...place, path: [...place.path, ...way] } : findPlace(name, around);
}
