/*
 * Holds the sign-in state that screens share: a reducer turns actions into a new state, and
 * `useAuth` reads state and dispatch from the context. Each action changes one field and copies
 * the rest.
 */
import { createContext, type Dispatch, useContext } from 'react';

export interface AuthState {
  isLoggedIn: boolean;
  /** A signed-in host whose first car isn't complete yet. */
  isOnboarding: boolean;
  /** Where the signed-out sign-in stack begins; empty for its own first route. */
  initRouteName: string;
}

export type AuthAction =
  | { type: 'LOGIN' }
  | { type: 'LOGOUT' }
  | { type: 'RESTORE_TOKEN'; isLoggedIn: boolean }
  | { type: 'SET_ONBOARDING_FLAG'; isOnboarding: boolean }
  | { type: 'REDIRECT_SCREEN'; screenName: string };

export const signedOut: AuthState = { isLoggedIn: false, isOnboarding: false, initRouteName: '' };

export function authReducer(state: AuthState, action: AuthAction): AuthState {
  switch (action.type) {
    case 'LOGIN':
      return { ...state, isLoggedIn: true };
    case 'LOGOUT':
      // The onboarding flag and the first route outlive a sign-out; they change only through their
      // own actions.
      return { ...state, isLoggedIn: false };
    case 'RESTORE_TOKEN':
      return { ...state, isLoggedIn: action.isLoggedIn };
    case 'SET_ONBOARDING_FLAG':
      return { ...state, isOnboarding: action.isOnboarding };
    case 'REDIRECT_SCREEN':
      return { ...state, initRouteName: action.screenName };
    default:
      return state;
  }
}

interface Auth {
  state: AuthState;
  authDispatch: Dispatch<AuthAction>;
}

/**
 * A component without a provider above it reads the signed-out state, and what it dispatches is
 * silently dropped.
 */
export const AuthContext = createContext<Auth>({ state: signedOut, authDispatch: () => {} });

export const useAuth = () => useContext(AuthContext);
