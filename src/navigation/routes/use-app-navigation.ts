import {
  DrawerActions,
  type NavigationAction,
  NavigationContext,
  StackActions,
  useRoute,
  type NavigationState,
} from '@react-navigation/native';
import { useContext } from 'react';

import { navigationRef, openRoute, type Navigate } from './navigation-service';
import type { RouteName, RouteParams } from './params';

/**
 * How a screen and everything drawn on it moves on. `navigate` takes the name of a route, never of
 * the stack around it: the nearest navigator that mounts it opens it, so that the host stays in the
 * tab, else the one that mounts it in the host's country and edition.
 */
export function useAppNavigation() {
  const navigation = useContext(NavigationContext);

  /** The navigators around this component, innermost first; nothing outside the screens. */
  const around = () => {
    const states: NavigationState[] = [];
    for (let at = navigation; at; at = at.getParent()) states.push(at.getState());
    return states.length ? states : undefined;
  };
  const navigate: Navigate = (name, ...[params]) => {
    openRoute(name, params as object, around());
  };

  const dispatch = (action: NavigationAction) =>
    (navigation ?? navigationRef.current)?.dispatch(action);

  return {
    navigate,
    goBack() {
      const from = navigation ?? navigationRef.current;
      if (from?.canGoBack()) from.goBack();
      else navigate('AppTabStack');
    },
    /** Opens the route once more, above the one that shows. */
    push: <Name extends RouteName>(name: Name, params: RouteParams[Name]) =>
      dispatch(StackActions.push(name, params)),
    /** Back to the first screen of the stack. */
    popToTop: () => dispatch(StackActions.popToTop()),
    toggleDrawer: () => dispatch(DrawerActions.toggleDrawer()),
    closeDrawer: () => dispatch(DrawerActions.closeDrawer()),
  };
}

/** What the shown route was opened with; the name only tells the type. */
export const useRouteParams = <Name extends RouteName>(_name: Name) =>
  (useRoute().params ?? {}) as NonNullable<RouteParams[Name]>;
