import type { InitialState, PartialState, NavigationState } from '@react-navigation/native';

import { store } from '@/core/store/store';

import { splitLink } from '../routes/cut-link';
import { findPlace, type Around } from '../routes/find-place';
import { mountedRoutes } from '../routes/mounted-routes';
import { mounts, type NavigatorName } from '../routes/mounts';
import type { RouteName } from '../routes/params';

import { routeBelow } from './link-table';
import { isKnownByParams, linkTo, matchLink } from './match-link';
import { needsParams, reloadsTo } from './needs-params';

/** A route with the navigators around it, outermost first, and its parameters. */
export interface Target {
  path: RouteName[];
  params?: object;
}

interface Step {
  name: string;
  params?: object;
  state?: { index?: number; routes: readonly Step[] };
}

const routesIn = (navigator: RouteName, root: Around): readonly string[] =>
  navigator in mounts
    ? mountedRoutes(navigator as NavigatorName, store.getState())
    : root.routeNames;

const leadsTo = (path: readonly string[], root: Around) =>
  root.routeNames.includes(path[0]) &&
  path.slice(1).every((name, index) => routesIn(path[index] as RouteName, root).includes(name));

/** Where an address leads: by the path table, or to the place that the app wrote down itself. */
export function readAddress(address: string, root: Around): Target | undefined {
  const { words } = splitLink(address);
  const own = words as RouteName[];
  if (leadsTo(own, root) && !own.some(needsParams)) return { path: own };
  const link = matchLink(words);
  const place = link && findPlace(link.route, [root]);
  return place?.path.includes(link!.inside)
    ? { path: place.path, params: link!.params }
    : undefined;
}

function writePath(steps: Step[], root: Around): string {
  const last = steps.at(-1);
  if (!last) return '/';
  const name = last.name as RouteName;
  const path = steps.map((step) => step.name as RouteName);
  const canonical = findPlace(name, [root])?.path.join() === path.join();
  const link = canonical && linkTo(path, last.params as Record<string, unknown>);
  if (link) return `/${link}`;

  const around = steps.slice(0, -1);
  const [first] = path.length > 1 ? routesIn(path.at(-2) as RouteName, root) : root.routeNames;
  if (name === first) return writePath(around, root);
  return needsParams(name) || isKnownByParams(name)
    ? writePath([...around, { name: reloadsTo(name) ?? first }], root)
    : `/${path.join('/')}`;
}

/**
 * The browser's address of what is shown. It holds a link's parameters and no others: what a screen
 * is opened with may be a token, a phone number or a function.
 */
export function writeAddress(state: InitialState, root: Around): string {
  const steps: Step[] = [];
  let at = state as Step['state'];
  while (at) {
    const step: Step = at.routes[at.index ?? at.routes.length - 1];
    steps.push(step);
    at = step.state;
  }
  return writePath(steps, root);
}

/** The navigators' state that shows a target, with each stack's own route under it. */
export function stateFor({ path, params }: Target, root: Around): PartialState<NavigationState> {
  const stateIn = (below: string | undefined, [name, ...rest]: RouteName[]): InitialState => {
    const route = {
      name,
      ...((!rest.length || needsParams(name)) && { params }),
      ...(rest.length > 0 && { state: stateIn(routeBelow[name], rest) }),
    };
    return { routes: below && below !== name ? [{ name: below }, route] : [route] };
  };
  return stateIn(root.routeNames[0], path) as PartialState<NavigationState>;
}
