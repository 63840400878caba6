import type { NavigationState } from '@react-navigation/native';

import { mounts, type NavigatorName } from './mounts';
import type { RouteName } from './params';

/** A mounted navigator, and the way from it to the route through navigators that may not be. */
export interface Place {
  navigator: NavigationState;
  path: RouteName[];
}

/** What we read of a navigator's state, which may be incomplete until it has been drawn. */
interface AnyState {
  routeNames?: readonly string[];
  routes: readonly { name: string; state?: AnyState }[];
}

const homes = Object.entries(mounts) as [NavigatorName, readonly RouteName[]][];

/** What a navigator registers now; the list in `mounts` while it isn't drawn. */
const registered = (name: RouteName, state?: AnyState): readonly string[] =>
  state?.routeNames ?? mounts[name as NavigatorName] ?? [];

const inside = (state: AnyState | undefined, name: RouteName) =>
  state?.routes.find((route) => route.name === name)?.state;

const stateAt = ({ navigator, path }: Place) =>
  path.reduce<AnyState | undefined>(inside, navigator);

/** The way down from a navigator to a route that it mounts itself or through another one. */
function wayDown(from: RouteName, to: RouteName, state?: AnyState): RouteName[] | undefined {
  const names = registered(from, state) as RouteName[];
  if (names.includes(to)) return [to];
  for (const name of names) {
    if (!(name in mounts)) continue;
    const rest = wayDown(name, to, inside(state, name));
    if (rest) return [name, ...rest];
  }
  return undefined;
}

/**
 * Where a route opens for a caller: in the nearest navigator around it that registers the name, else
 * where the app mounts it now. `around` lists the navigators from the caller outwards.
 */
export function findPlace(name: RouteName, around: NavigationState[]): Place | undefined {
  const navigator = around.find(({ routeNames }) => routeNames.includes(name));
  if (navigator) return { navigator, path: [name] };
  for (const [home, names] of homes) {
    if (!names.includes(name)) continue;
    const place = findPlace(home, around);
    if (place && registered(home, stateAt(place)).includes(name)) {
      return { ...place, path: [...place.path, name] };
    }
  }
  return undefined;
}

/** The same for a route inside a navigator that the caller names; anywhere when it isn't there. */
export function findPlaceIn(
  parent: RouteName,
  name: RouteName,
  around: NavigationState[],
): Place | undefined {
  const place = findPlace(parent, around);
  const way = place && wayDown(parent, name, stateAt(place));
  return way ? { ...place, path: [...place.path, ...way] } : findPlace(name, around);
}
