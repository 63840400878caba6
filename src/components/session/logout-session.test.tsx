/*
 * Checks what a host meets on opening the app with an old or a recent sign-in. `showHome` renders
 * the component over fake storage and alerts that the whole file shares; what a test wants stored
 * has to be there before that call, as the check runs on mount.
 */
import { act, render } from '@testing-library/react-native';

import { AuthContext, signedOut } from '@/core/session/auth-context';
import { createStore } from '@/core/store/store';
import { fakeAlerts } from '@/platform/alerts/fake';
import { fakeStorage } from '@/platform/storage/fake';

import { LogoutSession } from './logout-session';

async function showHome() {
  fakeAlerts.shown.length = 0;
  fakeStorage.items.set('vl-auth-token', 'token');
  const authDispatch = jest.fn();
  render(
    <AuthContext.Provider value={{ state: signedOut, authDispatch }}>
      <LogoutSession User={createStore().getState().User} />
    </AuthContext.Provider>,
  );
  // The check of the session answers through a promise; the empty async `act` lets it settle, so
  // that an alert has been shown by now.
  await act(async () => {});
  return authDispatch;
}

test('an expired sign-in ends with the button of its alert', async () => {
  const authDispatch = await showHome();
  expect(fakeAlerts.shown).toMatchObject([{ title: 'Session Expired', dismissable: false }]);
  // Signing out is asynchronous too, hence the awaited `act` before looking at the dispatch and
  // the token.
  await act(async () => fakeAlerts.press('OK'));
  expect(authDispatch).toHaveBeenCalledWith({ type: 'LOGOUT' });
  expect(fakeStorage.items.has('vl-auth-token')).toBe(false);
});

test('a recent one goes on without a word', async () => {
  fakeStorage.items.set('LOGIN_SESSION', JSON.stringify(new Date()));
  await showHome();
  expect(fakeAlerts.shown).toEqual([]);
});
