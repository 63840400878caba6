import { useEffect, useRef, useState } from 'react';

import type { ApiError } from '@/core/api/types';
import { applyStoredLocale } from '@/core/locale/locale-actions';
import { IsLoggedIn } from '@/core/session/auth-storage';
import { useAuthState } from '@/core/session/use-auth-state';
import { useAppDispatch } from '@/core/store/hooks';

import { restoreHost, restoreVisitor } from './restore-session';

/** What a run of the restore was begun for. */
interface Run {
  attempt: number;
  isLoggedIn?: boolean;
}

/** Ends a run at its next step, once another has begun: the host has signed out meanwhile, say. */
function whileCurrent<Action, Result>(isCurrent: () => boolean, dispatch: (a: Action) => Result) {
  return (action: Action) => {
    if (!isCurrent()) throw new Error('Another restore has begun');
    return dispatch(action);
  };
}

/**
 * Holds the auth state, and restores the session at the start, after every sign-in and sign-out, and
 * when the host asks for it again. A run that finds out who is signed in is not followed by a second.
 */
export function useSessionRestore() {
  const { state, authDispatch } = useAuthState();
  const dispatch = useAppDispatch();
  const { isLoggedIn } = state;
  const [attempt, setAttempt] = useState(0);
  const [restoredFor, setRestoredFor] = useState<boolean>();
  const [error, setError] = useState<ApiError>();
  const latest = useRef<Run>(undefined);

  useEffect(() => {
    const { current } = latest;
    if (current?.attempt === attempt && current.isLoggedIn === isLoggedIn) return;
    const run: Run = { attempt, isLoggedIn };
    latest.current = run;
    const isCurrent = () => latest.current === run;
    const dispatches = {
      dispatch: whileCurrent(isCurrent, dispatch) as typeof dispatch,
      authDispatch: whileCurrent(isCurrent, authDispatch),
    };

    async function restoreSession() {
      // the language comes first: the host's cars are asked for in it
      await dispatch(applyStoredLocale());
      run.isLoggedIn = await IsLoggedIn();
      dispatches.authDispatch({ type: 'RESTORE_TOKEN', isLoggedIn: run.isLoggedIn });
      await (run.isLoggedIn ? restoreHost(dispatches) : restoreVisitor(dispatches));
      return run.isLoggedIn;
    }
    restoreSession().then(
      (restored) => {
        if (!isCurrent()) return;
        setError(undefined);
        setRestoredFor(restored);
      },
      (failure) => isCurrent() && setError(failure),
    );
  }, [attempt, isLoggedIn, dispatch, authDispatch]);

  return {
    state,
    authDispatch,
    error,
    /** A change of who is signed in hides the screens at once, not only when its run has begun. */
    loading: !error && restoredFor !== isLoggedIn,
    retry() {
      setError(undefined);
      setRestoredFor(undefined);
      setAttempt(attempt + 1);
    },
  };
}
