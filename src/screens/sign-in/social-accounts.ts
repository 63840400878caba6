/*
 * Signs in with Facebook, Google or Apple and turns the result into the fields for the app's own
 * login. The three functions share one contract: they resolve to those fields, or to undefined
 * when there is nothing to go on with, and the caller needs no error handling for a failed sign-in
 * window. Messages to the host are shown here.
 */
import { tell } from '@/core/alerts/tell';
import { track } from '@/core/analytics/analytics';
import type { SocialFields } from '@/core/session/auth-api';
import { getGoogleClientId, GoogleLogOut } from '@/core/session/auth-storage';
import { showRefusal } from '@/core/sign-in/show-refusal';
import { device } from '@/platform/device';
import { socialSignIn } from '@/platform/social-sign-in';
import { type SocialFailure, SocialSignInError } from '@/platform/social-sign-in/error';
import { translate } from '@/translations/translate';

const report = (activity: string) => void track('link_clicked', { activity });

/**
 * Errors of an unknown kind count as 'failed', so they take the path that shows a message.
 */
const codeOf = (failure: unknown): SocialFailure =>
  failure instanceof SocialSignInError ? failure.code : 'failed';

/**
 * On Android a former Facebook session is ended first. Name and email need a second call, made
 * with the token from the first.
 */
async function facebook(): Promise<SocialFields | undefined> {
  try {
    if (device.platform === 'android') socialSignIn.facebook.signOut();
    const { accessToken = '' } = await socialSignIn.facebook.signIn(['public_profile', 'email']);
    const { name, email } = await socialSignIn.facebook.profile(accessToken);
    report('login_attempt_facebook');
    return { name, email, accessToken, provider: 'facebook' };
  } catch (failure) {
    if (codeOf(failure) !== 'cancelled') showRefusal(failure, 'Login failed');
    return undefined;
  }
}

/**
 * The logout is awaited inside the try, so if it rejects, no sign-in is attempted and the failure
 * is handled like the others.
 */
async function google(): Promise<SocialFields | undefined> {
  try {
    await GoogleLogOut();
    const { name, email, idToken } = await socialSignIn.google.signIn(getGoogleClientId());
    report('login_attempt_google');
    return { name, email, accessToken: idToken, provider: 'google' };
  } catch (failure) {
    report('login_fail_google');
    // A cancelled sign-in matches none of the three codes and so stays without a message, though
    // the failure event has already been sent.
    const code = codeOf(failure);
    if (code === 'in-progress') tell(translate('login', 'operation-in-progress'));
    if (code === 'service-missing') tell(translate('login', 'play-services-not-available'));
    if (code === 'failed') tell(translate('login', 'social-login-not-registered'));
    return undefined;
  }
}

/**
 * Has a further step: the account counts only if Apple calls its credential authorized. The user
 * identifier then travels as accessToken and the identity token as jwt.
 */
async function apple(): Promise<SocialFields | undefined> {
  report('login_attempt_apple');
  const account = await socialSignIn.apple.signIn().catch(() => undefined);
  if (!account) return undefined;
  const state = await socialSignIn.apple.credentialState(account.user);
  if (state === 'authorized') {
    return { jwt: account.identityToken, accessToken: account.user, provider: 'apple' };
  }
  if (state === 'revoked') {
    tell(translate('common', 'failed'), translate('login', 'login-password-failure-alert'));
  } else {
    tell(translate('common', 'oops'), translate('common', 'something-went-wrong'));
  }
  return undefined;
}

/**
 * Each asks its service who the host is, in the service's own window. When that comes to nothing the
 * host is told why, unless he has left the window himself.
 */
export const socialAccounts = { facebook, google, apple };
