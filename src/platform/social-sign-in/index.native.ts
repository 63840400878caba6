/*
 * Signs in with Google and Facebook through a browser page and with Apple through the system's own
 * dialog. Google's access token is remembered in this module from the sign-in until access is
 * revoked, and `isSignedIn` rests on it alone, so a restart of the app forgets it. Facebook's
 * profile is a separate request, for which the caller hands in the token.
 */
import * as Apple from 'expo-apple-authentication';
import * as Application from 'expo-application';
import { fetchUserInfoAsync, revokeAsync } from 'expo-auth-session';
import { Platform } from 'react-native';

import { signInOnPage } from './browser-sign-in';
import { SocialSignInError } from './error';
import type { SocialSignIn } from './types';

const googlePages = {
  authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
  tokenEndpoint: 'https://oauth2.googleapis.com/token',
  revocationEndpoint: 'https://oauth2.googleapis.com/revoke',
  userInfoEndpoint: 'https://openidconnect.googleapis.com/v1/userinfo',
};

const facebookPages = { authorizationEndpoint: 'https://www.facebook.com/dialog/oauth' };
const facebookAppId = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '';

/** The sign-in page keeps no account on the device: the app's own tokens are all there is. */
let googleToken: string | undefined;

const google: SocialSignIn['google'] = {
  async signIn(clientId) {
    const { accessToken, idToken } = await signInOnPage(googlePages, {
      clientId,
      redirectUri: `${Application.applicationId}:/oauthredirect`,
      scopes: ['openid', 'profile', 'email'],
      extraParams: { prompt: 'consent' },
    });
    // Stored before the profile is fetched: should that fetch fail, `revokeAccess` still has the
    // token to revoke.
    googleToken = accessToken;
    const { name, email } = await fetchUserInfoAsync({ accessToken }, googlePages);
    return { accessToken, idToken, name, email };
  },
  isSignedIn: async () => googleToken !== undefined,
  signOut: async () => {},
  async revokeAccess() {
    const token = googleToken;
    // Forgotten before the request goes out, so a failed revocation still reads as signed out and
    // a second call sends nothing.
    googleToken = undefined;
    if (token) await revokeAsync({ token }, googlePages);
  },
};

const facebook: SocialSignIn['facebook'] = {
  signIn: (permissions) =>
    signInOnPage(facebookPages, {
      clientId: facebookAppId,
      redirectUri: `fb${facebookAppId}://authorize`,
      scopes: [...permissions],
    }),
  async profile(accessToken) {
    const fields = 'id,name,first_name,last_name,email';
    const answer = await fetch(`https://graph.facebook.com/me?fields=${fields}`, {
      headers: { Authorization: `Bearer ${accessToken}` },
    });
    // `fetch` resolves on HTTP error statuses too; without this line an error's body would pass
    // for a profile.
    if (!answer.ok) throw new SocialSignInError('failed');
    return answer.json();
  },
  signOut: () => {},
};

const apple: SocialSignIn['apple'] = {
  available: async () => Platform.OS === 'ios' && Apple.isAvailableAsync(),
  async signIn() {
    try {
      const { user, identityToken } = await Apple.signInAsync({
        requestedScopes: [
          Apple.AppleAuthenticationScope.EMAIL,
          Apple.AppleAuthenticationScope.FULL_NAME,
        ],
      });
      // The library gives null for a missing token, which `AppleAccount` doesn't allow.
      return { user, identityToken: identityToken ?? undefined };
    } catch (failure) {
      // Only this code means that the user closed the dialog; whatever else is thrown counts as
      // 'failed' and keeps its text as the message.
      const cancelled = (failure as { code?: string }).code === 'ERR_REQUEST_CANCELED';
      throw new SocialSignInError(cancelled ? 'cancelled' : 'failed', String(failure));
    }
  },
  async credentialState(user) {
    const state = await Apple.getCredentialStateAsync(user);
    if (state === Apple.AppleAuthenticationCredentialState.AUTHORIZED) return 'authorized';
    return state === Apple.AppleAuthenticationCredentialState.REVOKED ? 'revoked' : 'unknown';
  },
  onRevoked(listener) {
    // Callers get a function to call here too, so they can clean up without asking for the
    // platform.
    if (Platform.OS !== 'ios') return () => {};
    const subscription = Apple.addRevokeListener(listener);
    return () => subscription.remove();
  },
};

export const socialSignIn: SocialSignIn = { google, facebook, apple };
