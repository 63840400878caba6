import { fakeHttp } from '@/platform/http/fake';

import { mainRoutes, serviceRoutes } from '../../sandbox/routes';
import { findRoute } from '../../sandbox/server/router';
import { startingHosts } from '../../sandbox/worlds/hosts';
import { newWorld } from '../../sandbox/worlds/world';

const routes = { ...mainRoutes, ...serviceRoutes };

/**
 * Lets the sandbox answer a test's requests, in a fresh world and signed in as one of its hosts.
 * Answers that the test scripts afterwards win.
 */
export function playSandbox(name: keyof ReturnType<typeof startingHosts>) {
  const world = newWorld();
  const { user_id } = startingHosts()[name].user;
  const host = world.hosts.find(({ user }) => user.user_id === user_id)!;
  fakeHttp.answer('', ({ method, url, body, headers }) => {
    const { pathname, searchParams } = new URL(url);
    const route = findRoute(routes, method, pathname);
    if (!route) throw new Error(`The sandbox has no route ${method} ${pathname}`);
    return route.answer({
      method,
      path: pathname,
      params: route.params,
      query: Object.fromEntries(searchParams),
      body: typeof body === 'string' ? JSON.parse(body) : body,
      // as a real server gets them
      headers: Object.fromEntries(
        Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]),
      ),
      world,
      host,
    });
  });
  return host;
}

/** Holds the next answers of a path back until the test lets them go. */
export function hold(path: string, body: object) {
  let release = () => {};
  const waiting = new Promise<object>((resolve) => {
    release = () => resolve(body);
  });
  fakeHttp.answer(path, () => waiting);
  return release;
}
