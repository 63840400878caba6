import type { NavigationAction } from '@react-navigation/native';

import { navigationRef } from '@/navigation/routes/navigation-service';
import type { RouteName } from '@/navigation/routes/params';

interface Visit {
  name: string;
  params?: unknown;
}

/**
 * Stands in for the navigation container of a host, signed in when not told, and lists what was
 * navigated to, by inner route.
 */
export function recordNavigation(stack: RouteName = 'AppStack'): Visit[] {
  const visits: Visit[] = [];
  const root = { key: 'root', index: 0, routeNames: [stack, 'CommonStack'], routes: [{}] };
  navigationRef.current = {
    getRootState: () => root,
    dispatch(action: NavigationAction) {
      let { name, params } = action.payload as { name: string; params?: any };
      while (params?.screen) ({ screen: name, params } = params);
      visits.push({ name, params });
    },
  } as unknown as typeof navigationRef.current;
  return visits;
}
