import { useEffect, useReducer } from 'react';

import { useAppDispatch } from '@/core/store/hooks';
import { FORGET_HOST } from '@/core/store/slice';

import { authReducer, signedOut } from './auth-context';

/** The auth state, held once by the root. When a host has signed out and his screens are gone, the
 * store forgets him. */
export function useAuthState() {
  const [state, authDispatch] = useReducer(authReducer, signedOut);
  const dispatch = useAppDispatch();
  const { isLoggedIn } = state;
  useEffect(() => {
    if (!isLoggedIn) dispatch({ type: FORGET_HOST });
  }, [isLoggedIn, dispatch]);
  return { state, authDispatch };
}
