/*
 * Keeps the session in the key-value store and ties it to analytics and the social services.
 * `SaveVlUser` names the host to analytics, claims the car form, stores token and e-mail, and then
 * tells the followers. `LogOut` resets analytics, removes the session's keys and then leaves
 * Google and Facebook; telling the followers of a sign-out is left to `signOut`.
 */
import { identify, reset } from '@/core/analytics/analytics';
import { tenantSettings } from '@/core/config/tenant-settings';
import { keyValueStore } from '@/core/storage/key-value-store';
import type { HostUser } from '@/core/user/types';
import { crashLog } from '@/platform/crash-log';
import { device } from '@/platform/device';
import { socialSignIn } from '@/platform/social-sign-in';
import type { SocialAccount } from '@/platform/social-sign-in/types';

import { claimCarForm } from './car-form-owner';
import { tellFollowers } from './follow-session';
import { GetVlAuthToken, VL_AUTH_TOKEN_KEY } from './token';

export const USER_EMAIL = 'user-email';
export const GOOGLE_ACCESS_TOKEN_KEY = 'google-access-token';
export const GOOGLE_ID_TOKEN_KEY = 'google-id-token';
export const FB_ACCESS_TOKEY_KEY = 'fb-access-token';

/** Everything else that is stored outlives a sign-out. */
const sessionKeys = [
  GOOGLE_ACCESS_TOKEN_KEY,
  GOOGLE_ID_TOKEN_KEY,
  VL_AUTH_TOKEN_KEY,
  FB_ACCESS_TOKEY_KEY,
  USER_EMAIL,
  'CAR_ID',
  'QEL_ID',
  'LOCALE_SELECTED_LOCALLY',
  'is_onboarding',
  'newUserReferralCode',
];

/** What a new host agrees to receive; only analytics hears of it. */
const messagingOptIns = {
  'MSG-whatsapp': true,
  'MSG-email': true,
  'MSG-push': true,
  'MSG-sms': true,
};

export const IsLoggedIn = async () => Boolean(await GetVlAuthToken());
export const GetUserEmail = () => keyValueStore.get(USER_EMAIL);

/** Stores the session. A sign-up has none until the new host's phone number is verified. */
export async function SaveVlUser(user: HostUser, isSignUp = false): Promise<HostUser> {
  void identify(String(user.user_id), isSignUp ? { ...user, ...messagingOptIns } : user);
  // Comes before the early return, so a new host owns the car form from his sign-up on, and pages
  // that another host had finished are cleared.
  await claimCarForm(user);
  if (isSignUp) return user;
  // A missing token or e-mail is stored as an empty text, so nothing of an earlier host lingers;
  // `IsLoggedIn` takes an empty token for signed out.
  const { auth_token = '', email = '' } = user;
  await keyValueStore.multiSet([
    [VL_AUTH_TOKEN_KEY, auth_token],
    [USER_EMAIL, email],
  ]);
  // Told after the write, so that a follower who reads the stored token finds the new one.
  if (auth_token) tellFollowers(({ signedIn }) => signedIn?.(auth_token));
  return user;
}

/** Forgets the session, and leaves the social services. The store's `User` stays as it is. */
export async function LogOut(): Promise<void> {
  reset();
  // The keys go before the services are asked, so the session is gone even if a service fails.
  await keyValueStore.multiRemove(sessionKeys);
  const leaveServices = () => Promise.all([GoogleLogOut(), FBLogOut()]);
  // A failure is tried once more, with both services again; a second failure rejects.
  await leaveServices().catch(leaveServices);
}

export function getGoogleClientId(): string {
  const { GOOGLE_APP_ID, GOOGLE_APP_ID_ANDROID, GOOGLE_APP_ID_IOS } = tenantSettings;
  const own = device.platform === 'ios' ? GOOGLE_APP_ID_IOS : GOOGLE_APP_ID_ANDROID;
  return own || GOOGLE_APP_ID || '';
}

export const GoogleLogin = () =>
  socialSignIn.google.signIn(getGoogleClientId()).then(SaveGoogleToken);

export async function SaveGoogleToken(account: SocialAccount): Promise<SocialAccount> {
  await keyValueStore.multiSet([
    [GOOGLE_ACCESS_TOKEN_KEY, account.accessToken ?? ''],
    [GOOGLE_ID_TOKEN_KEY, account.idToken ?? ''],
  ]);
  return account;
}

export const GetGoogleAccessToken = () => keyValueStore.get(GOOGLE_ACCESS_TOKEN_KEY);
export const GetGoogleIDToken = () => keyValueStore.get(GOOGLE_ID_TOKEN_KEY);

export async function GoogleLogOut(): Promise<void> {
  const { google } = socialSignIn;
  if (!(await google.isSignedIn())) return;
  const ignore = (failure: unknown) => crashLog.log(`error in google sign out = ${failure}`);
  // Neither call is awaited and each has its own catch, so a rejection is logged and doesn't make
  // `LogOut` try again.
  google.signOut().catch(ignore);
  google.revokeAccess().catch(ignore);
}

export function FBLogin(
  onSuccess: (account: SocialAccount) => void = () => {},
  onFailure: (failure: unknown) => void = () => {},
): void {
  socialSignIn.facebook.signIn(['public_profile']).then(onSuccess, onFailure);
}

export async function SaveFBToken(account: SocialAccount): Promise<SocialAccount> {
  // Without a token the stored one stays as it is, whereas `SaveGoogleToken` would write an empty
  // text.
  if (account.accessToken) await keyValueStore.set(FB_ACCESS_TOKEY_KEY, account.accessToken);
  return account;
}

export async function FBLogOut(): Promise<void> {
  socialSignIn.facebook.signOut();
}
