/*
 * Sets up what a screen needs to be drawn alone in a test: a new store, a signed-out session and a
 * route with its params. It returns the means to look at the outcome, namely the store, the
 * recorded visits and the mocked session dispatch.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { AuthContext, signedOut } from '@/core/session/auth-context';
import { createStore } from '@/core/store/store';
import type { RouteName, RouteParams } from '@/navigation/routes/params';

import { recordNavigation } from './navigation';

/** Draws a signed-out screen as its route opens it; tells where it leads and what the session hears. */
export function renderScreen<Name extends RouteName>(
  Screen: ComponentType,
  name: Name,
  params?: RouteParams[Name],
) {
  const store = createStore();
  // Replaces the navigation ref before the drawing, so that visits made during the first render
  // are listed too.
  const visits = recordNavigation('NewOnboardingStack');
  // Just records its calls: the session stays signed out whatever the screen dispatches.
  const authDispatch = jest.fn();
  render(
    <Provider store={store}>
      <AuthContext value={{ state: signedOut, authDispatch }}>
        <NavigationRouteContext value={{ key: name, name, params }}>
          <Screen />
        </NavigationRouteContext>
      </AuthContext>
    </Provider>,
  );
  return { store, visits, authDispatch };
}
