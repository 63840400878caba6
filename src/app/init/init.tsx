/*
 * Starts the requests and the version check of a start as effects, then draws one of three things:
 * the loading view while the session is restored or the reading direction is about to turn, the
 * error view with its retry, or the navigator and the toasts inside the auth context. The session
 * hook comes first because its login state feeds the locale hook.
 */
import { useEffect } from 'react';

import { ToastComponent } from '@/components/toast/toast-component';
import { AuthContext } from '@/core/session/auth-context';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { RootNavigator } from '@/navigation/root-navigator';

import { ErrorView } from './error-view';
import { LoadingView } from './loading-view';
import { startUp } from './start-up';
import { useAppLocale } from './use-app-locale';
import { useSessionRestore } from './use-session-restore';
import { checkVersion } from './versions';

/** Decides at every start and every change of the session what the host sees first. */
export function Init() {
  const dispatch = useAppDispatch();
  const minimumVersion = useAppSelector(({ App }) => App.minimumSupportedVersion);
  useEffect(() => startUp(dispatch), [dispatch]);
  // Returns at once while the minimum is empty, and runs again when the store gets another one.
  useEffect(() => checkVersion(minimumVersion), [minimumVersion]);
  const { state, authDispatch, loading, error, retry } = useSessionRestore();
  const { locale, isTurning } = useAppLocale(state.isLoggedIn);

  // A new locale is a new key, so the view mounts afresh: its text is translated again and its
  // short wait starts over.
  if (loading || isTurning) return <LoadingView key={locale} />;
  if (error) return <ErrorView error={error} authDispatch={authDispatch} onRetry={retry} />;
  return (
    <AuthContext value={{ state, authDispatch }}>
      <RootNavigator />
      <ToastComponent />
    </AuthContext>
  );
}
