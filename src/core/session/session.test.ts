/*
 * Runs the session code against fake storage and fake social services, and judges it by what ends
 * up stored and which calls the services get. It covers signing in and out, who owns the car form,
 * when a sign-in expires, and the checks of e-mail addresses and passwords.
 */
import { fakeSocial } from '@/platform/social-sign-in/fake';
import { fakeStorage } from '@/platform/storage/fake';

import {
  FBLogin,
  GetGoogleAccessToken,
  GetGoogleIDToken,
  GetUserEmail,
  GoogleLogin,
  LogOut,
  SaveFBToken,
  SaveVlUser,
} from './auth-storage';
import { followSession } from './follow-session';
import { setLoginSession, shouldLogoutSession } from './login-session';
import { signOut } from './sign-out';
import { validateEmail, validatePassword } from './validators';

const asha = { user_id: 1, auth_token: 'token-1', email: 'asha@example.com' };
const ravi = { user_id: 2, auth_token: 'token-2' };
const stored = (key: string) => fakeStorage.items.get(key);

beforeEach(fakeSocial.reset);

test('a sign-up stores no session, and leaves an earlier one alone', async () => {
  await SaveVlUser(asha);
  await SaveVlUser(ravi, true);
  expect(stored('vl-auth-token')).toBe('token-1');
  await SaveVlUser(ravi);
  expect(stored('vl-auth-token')).toBe('token-2');
  // The second host's answer has no e-mail, so the first one's address has been overwritten with
  // an empty text.
  expect(await GetUserEmail()).toBe('');
});

test('signing out forgets the session and keeps what is of the device', async () => {
  await SaveVlUser(asha);
  // The first two keys belong to the session and must go, the other three stay. The
  // `car_form_owner` expected below was written by `SaveVlUser`.
  ['CAR_ID', 'is_onboarding', 'LOGIN_SESSION', 'APP_LOCALE', 'FCM_TOKEN'].forEach((key) =>
    fakeStorage.items.set(key, 'x'),
  );
  await LogOut();
  expect([...fakeStorage.items.keys()].sort()).toEqual([
    'APP_LOCALE',
    'FCM_TOKEN',
    'LOGIN_SESSION',
    'car_form_owner',
  ]);
  expect(fakeSocial.calls).toEqual(['facebook signOut']);
});

test('a social service that does not let go holds nobody back', async () => {
  const follower = { signedIn: jest.fn(), signedOut: jest.fn() };
  const stop = followSession(follower);
  await SaveVlUser(asha);
  // Enough failures for the first attempt of `LogOut` and its one repeat, hence the two calls
  // expected below.
  fakeSocial.failingSignOuts = 2;
  const authDispatch = jest.fn();
  await signOut(authDispatch);
  expect(authDispatch).toHaveBeenCalledWith({ type: 'LOGOUT' });
  expect(fakeSocial.calls).toHaveLength(2);
  // Followers are called in a microtask that nobody waits for, so one more turn passes before the
  // mocks are looked at.
  await Promise.resolve();
  expect(follower.signedIn).toHaveBeenCalledWith('token-1');
  expect(follower.signedOut).toHaveBeenCalledTimes(1);
  // Followers sit in a set shared by the whole module; left there, this one would hear of sign-ins
  // in later tests.
  stop();
});

test('a session that could not be removed is no sign-out', async () => {
  await SaveVlUser(asha);
  // With deletion failing the token stays stored, so `signOut` finds the host still logged in and
  // throws before it reaches the dispatch.
  jest.spyOn(fakeStorage.items, 'delete').mockImplementation(() => {
    throw new Error('disk full');
  });
  const authDispatch = jest.fn();
  await expect(signOut(authDispatch)).rejects.toThrow();
  expect(authDispatch).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});

test("a host comes back to his page of the car form; another host doesn't inherit it", async () => {
  // The sign-up already makes this host the owner, so his later sign-ins find the same id and keep
  // the page. The other host's id differs, which clears it.
  await SaveVlUser(asha, true);
  fakeStorage.items.set('fp1Submitted', 'true');
  await SaveVlUser(asha);
  await LogOut();
  await SaveVlUser(asha);
  expect(stored('fp1Submitted')).toBe('true');
  await SaveVlUser(ravi);
  expect(stored('fp1Submitted')).toBeUndefined();
});

/**
 * The extra second puts the moment just past the full day, since `differenceInDays` counts whole
 * days: 29 days and a second give 29, still valid, and 30 days and a second give 30, expired.
 */
const daysAgo = (days: number) => JSON.stringify(new Date(Date.now() - days * 86_400_000 - 1000));

// 'yesterday' isn't JSON, so parsing throws and the catch answers false; the text 'null' parses to
// null and counts as never recorded.
test.each([
  ['never recorded', undefined, true],
  ['recorded as null', 'null', true],
  ['29 days old', daysAgo(29), false],
  ['30 days old', daysAgo(30), true],
  ['of tomorrow', daysAgo(-1), false],
  ['unreadable', 'yesterday', false],
])('a sign-in that is %s', async (_, moment, expired) => {
  if (moment) fakeStorage.items.set('LOGIN_SESSION', moment);
  expect(await shouldLogoutSession()).toBe(expired);
  await setLoginSession();
  expect(await shouldLogoutSession()).toBe(false);
});

test.each([
  ['asha.rao+1@mail.example.co', true],
  ['"asha rao"@example.com', true],
  ['asha@[10.0.0.1]', true],
  ['asha.@example.com', false],
  ['asha@example', false],
  ['asha@example.c', false],
  ['asha rao@example.com', false],
])('%s is an e-mail address: %s', (text, valid) => {
  expect(validateEmail(text)).toBe(valid);
});

test('a password holds no blanks', () => {
  expect(['', 'se cret', 'se\tcret', 'secret'].map(validatePassword)).toEqual([
    true,
    false,
    false,
    true,
  ]);
});

test("the social services' tokens are kept until the host signs out", async () => {
  await GoogleLogin();
  FBLogin(SaveFBToken);
  // `FBLogin` returns no promise, so the test waits a tick for its callback to have stored the
  // token.
  await new Promise(process.nextTick);
  expect(await Promise.all([GetGoogleAccessToken(), GetGoogleIDToken()])).toEqual(['access', 'id']);
  expect(stored('fb-access-token')).toBe('access');
  await LogOut();
  expect([...fakeStorage.items.keys()]).toEqual([]);
  // Sorted, because the two services are left side by side and the order of their calls doesn't
  // matter.
  expect(fakeSocial.calls.sort()).toEqual([
    'facebook signOut',
    'google revokeAccess',
    'google signOut',
  ]);
});

test.each(['cancelled', 'in-progress'] as const)('a Google sign-in that is %s', async (failure) => {
  fakeSocial.failure = failure;
  await expect(GoogleLogin()).rejects.toMatchObject({ code: failure });
  expect(await GetGoogleAccessToken()).toBeUndefined();
});
