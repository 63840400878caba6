import type { ComponentType } from 'react';

import { TempRedirectScreen } from '@/screens/common/temp-redirect-screen';

import { ComingScreen } from './coming-screen';
import { comingScreens } from './coming-screens';
import { lazyScreen } from './lazy-screen';
import type { MountedRoute, NavigatorName } from './routes/mounts';

type ScreenName = Exclude<MountedRoute, NavigatorName>;
type BuiltScreen = Exclude<ScreenName, (typeof comingScreens)[number]>;

/** The component of every route that is not a navigator, wherever it is mounted. */
const builtScreens: Record<BuiltScreen, ComponentType> = {
  CustomWebView: lazyScreen(() => import('@/screens/web-view/custom-web-view'), 'CustomWebView'),
  HomeScreen: lazyScreen(() => import('@/screens/home/home-screen'), 'HomeScreen'),
  TempRedirectScreen,
};

export const screens = {
  ...builtScreens,
  ...Object.fromEntries(comingScreens.map((name) => [name, ComingScreen])),
} as Record<ScreenName, ComponentType>;
