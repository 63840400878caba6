import { shallowEqual } from 'react-redux';

import { showsNewScreen } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';

import { mounts, type NavigatorName } from './mounts';
import type { RouteName } from './params';

/** What a navigator leaves out for this host: his country and programme decide on tabs. */
function missing(navigator: NavigatorName, state: RootState): RouteName[] {
  const newScreens = showsNewScreen(state);
  if (navigator === 'AppStack') return newScreens ? [] : ['ListingStack'];
  if (navigator !== 'AppTabStack') return [];
  return [
    newScreens ? 'ListingStack' : 'BookingStack',
    state.Home.configInfo.new_landing_page_enabled ? 'InvoiceStack' : 'SendBirdStack',
  ];
}

/** The routes that a navigator has for this host. */
export function mountedRoutes<Name extends NavigatorName>(navigator: Name, state: RootState) {
  const gone = missing(navigator, state);
  return mounts[navigator].filter(
    (route) => !gone.includes(route),
  ) as (typeof mounts)[Name][number][];
}

export const useMountedRoutes = <Name extends NavigatorName>(navigator: Name) =>
  useAppSelector((state) => mountedRoutes(navigator, state), shallowEqual);
