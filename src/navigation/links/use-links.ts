/*
 * Joins the app's links to the navigation container. Links that arrive later go to `followLink`,
 * while the container asks for the launch link and converts between addresses and states.
 * `followFirstLinks` waits until the container is ready.
 */
import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useNotifications } from '@/core/notifications/notification-context';
import { app } from '@/platform/app';

import { navigationRef } from '../routes/navigation-service';
import type { RouteName } from '../routes/params';

import { readAddress, stateFor, writeAddress } from './address';
import { followFirstLinks, followLink, launchLink } from './follow-link';

/** The one road for links, and the browser's address of what is shown. */
export function useLinks(rootRoutes: RouteName[]) {
  const { dispatch } = useNotifications();
  const root = () => ({
    key: navigationRef.current?.getRootState()?.key ?? '',
    routeNames: rootRoutes,
  });
  // The effect subscribes once, yet each link is followed with the `rootRoutes` of the latest
  // render.
  const follow = useEffectEvent((link: string) => followLink(link, root(), dispatch));
  useEffect(() => app.onLink((link) => follow(link)), []);

  const linking: LinkingOptions<ParamListBase> = {
    prefixes: [''],
    getInitialURL: launchLink,
    // The container hears of no later links: `app.onLink` already brings them, and a second
    // subscription would handle each twice.
    subscribe: () => () => {},
    getStateFromPath: (address) =>
      stateFor(readAddress(address, root()) ?? { path: [rootRoutes[0]] }, root()),
    getPathFromState: (state) => writeAddress(state, root()),
  };
  return { linking, onReady: () => void followFirstLinks(root(), dispatch) };
}
