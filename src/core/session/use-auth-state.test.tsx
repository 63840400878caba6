/*
 * Runs the hook on a store of its own to check when the host is forgotten: on the change from
 * logged in to logged out, not on an action that merely leaves him logged out.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store/store';

import { useAuthState } from './use-auth-state';

test('the store forgets a host who has signed out, not one who has just signed up', () => {
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useAuthState, { wrapper });
  const send = (type: 'LOGIN' | 'LOGOUT') => act(() => result.current.authDispatch({ type }));
  const userId = () => store.getState().User.info.user_id;

  act(() => void store.dispatch({ type: 'USER_RECEIVE', info: { user_id: 1 } }));
  // `isLoggedIn` was false already, so the effect that depends on it doesn't run again and the
  // user just received stays.
  act(() => result.current.authDispatch({ type: 'RESTORE_TOKEN', isLoggedIn: false }));
  expect(userId()).toBe(1);
  send('LOGIN');
  expect([result.current.state.isLoggedIn, userId()]).toEqual([true, 1]);
  send('LOGOUT');
  expect([result.current.state.isLoggedIn, userId()]).toEqual([false, undefined]);
});
