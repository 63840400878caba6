/*
 * Runs the user actions on a real store with fake HTTP and storage, and checks what was sent, what
 * the store holds and what the caller gets. Each test begins with `setUp`, whose Egyptian phone
 * country and Arabic locale can be told from the defaults. The table of requests compares the last
 * request without its common fields; the tests after it cover tokens, refusals and shared calls.
 */
import { createStore, type AppThunk } from '@/core/store/store';
import { fakeHttp } from '@/platform/http/fake';
import { fakeStorage } from '@/platform/storage/fake';

import { userActions } from './user-actions';

const user = { user_id: 7, auth_token: 'new-token', email: 'a@b.co' };
const egypt = { country: 'Egypt', phone_prefix: '+20' };

function setUp() {
  const store = createStore();
  store.dispatch({ type: 'SELECTED_PHONE_LOCALE', payload: egypt });
  store.dispatch({ type: 'SET_LOCALE', payload: 'ar_EG' });
  // A test that needs another outcome registers its own answer after `setUp` and before it
  // dispatches.
  fakeHttp.answer('', { status: true, user });
  return store;
}

/** What the last request carried beside the common fields. */
function sent() {
  const { url, body, headers } = fakeHttp.requests.at(-1)!;
  const common = ['app', 'platform', 'version', 'device_id', 'qel_version', 'tenant'];
  const { searchParams } = new URL(url);
  // Query and body are merged, and the body wins where both have a name; a request without a body
  // adds nothing.
  const fields = { ...Object.fromEntries(searchParams), ...JSON.parse(String(body ?? '{}')) };
  const own = Object.entries(fields).filter(
    ([name]) => ![...common, 'codepush_version'].includes(name),
  );
  // Only the names of the headers are compared, not their values.
  return { in: body ? 'body' : 'query', headers: Object.keys(headers), ...Object.fromEntries(own) };
}

/**
 * The default for the table: a row with `headers` of its own replaces it, as the last two do with
 * an empty list.
 */
const headers = ['Accept', 'Content-Type', 'tenant'];
const place = { country_code: 'EG', locale: 'ar' };

test.each([
  [
    'a sign-up without a city',
    userActions.Signup({ phone: '10', email: 'a@b.co', name: 'A' }),
    {
      in: 'body',
      phone: '+2010',
      email: 'a@b.co',
      name: 'A',
      city: 'bangalore',
      source: 'host',
      ...place,
    },
  ],
  [
    'a sign-in by phone number',
    userActions.Login({ username: '10', password: 'pässword' }),
    { in: 'body', phone: '+2010', password: 'cMOkc3N3b3Jk', ...place },
  ],
  [
    'a sign-in by an address that begins with a digit',
    userActions.Login({ username: '1a@b.co', password: 'x' }),
    { in: 'body', email: '1a@b.co', password: 'eA==', ...place },
  ],
  [
    'a social sign-in, which names the country',
    userActions.SocialLogin({ provider: 'apple', accessToken: 'u', jwt: 'j' }),
    {
      in: 'body',
      provider: 'apple',
      access_token: 'u',
      jwt: 'j',
      country_code: 'Egypt',
      locale: 'ar',
    },
  ],
  [
    'the check of a login name',
    userActions.ValidateUser('+2010'),
    { in: 'query', association_id: '+2010', ...place },
  ],
  [
    'a request for a one-time password, without the language',
    userActions.RequestOTP('10', 'CHANGE_NUMBER_OTP', 'given', 'solved'),
    {
      in: 'query',
      request_code: '1004',
      eotp: 'true',
      phone: '+2010',
      auth_token: 'given',
      captcha_token: 'solved',
      country_code: 'EG',
    },
  ],
  [
    'a one-time password that came by e-mail',
    userActions.VerifyOTP('123456', 'a@b.co', 'EMAIL_OTP'),
    { in: 'query', otp: '123456', request_code: '1003', eotp: 'true', email: 'a@b.co', ...place },
  ],
  [
    'a new password, as typed and without headers',
    userActions.ResetPassword('c2VjcmV0', 'given'),
    { in: 'query', headers: [], password: 'c2VjcmV0', auth_token: 'given', ...place },
  ],
  [
    'a new number',
    userActions.UpdateUserNumber('+2011', 'given'),
    { in: 'query', headers: [], phone: '+2011', auth_token: 'given', ...place },
  ],
])('%s', async (_, action, fields) => {
  // The thunks are built along with the table but read the store only when dispatched, so the
  // prefix and country of this `setUp` count.
  await setUp().dispatch(action as AppThunk<Promise<unknown>>);
  expect(sent()).toEqual({ headers, ...fields });
});

test("a stored session's token goes before the given one, except when a password is verified", async () => {
  const store = setUp();
  fakeStorage.items.set('vl-auth-token', 'stored');
  await store.dispatch(userActions.RequestOTP('10', 'PHONE_OTP', 'given'));
  expect(sent()).toHaveProperty('auth_token', 'stored');
  // EMAIL_OTP does not sign the host in, so the answer's token is not saved and "stored" is still
  // there for the last step.
  await store.dispatch(userActions.VerifyOTP('1', '10', 'EMAIL_OTP', 'given'));
  expect(sent()).toHaveProperty('auth_token', 'given');
  await store.dispatch(userActions.VerifyOTP('1', '10', 'EMAIL_OTP'));
  expect(sent()).toHaveProperty('auth_token', 'stored');
});

test.each([
  ['PHONE_OTP', 'new-token'],
  ['CHANGE_NUMBER_OTP', undefined],
] as const)('a verified %s leaves the session token %s', async (purpose, token) => {
  const store = setUp();
  await expect(store.dispatch(userActions.VerifyOTP('1', '10', purpose))).resolves.toEqual(user);
  expect(store.getState().User).toMatchObject({ info: user, isFetching: false });
  // For the purpose that does not sign in, `undefined` means that nothing was saved, though the
  // store has the user all the same.
  expect(fakeStorage.items.get('vl-auth-token')).toBe(token);
});

test('a refusal reaches the store and the caller', async () => {
  const store = setUp();
  fakeHttp.answer('', { status: 0, msg: 'no' });
  const refusal = { status: 0, msg: 'no' };
  await expect(store.dispatch(userActions.ValidateUser('x'))).rejects.toEqual(refusal);
  expect(store.getState().User).toMatchObject({ error: refusal, isFetching: false });
});

test('the details are loaded once, also after a call that left the store waiting', async () => {
  const store = setUp();
  // This call sends USER_REQUEST and then no USER_RECEIVE, so the slice still counts it as running
  // when the details are asked for.
  await store.dispatch(userActions.ValidateUser('x'));
  fakeHttp.answer('/users/details', { status: true, user_id: 7 });
  // Both are dispatched before either is awaited, so the second has to join the first one's
  // request.
  const both = [userActions.fetchIfNeeded(), userActions.fetchIfNeeded()].map(store.dispatch);
  await Promise.all(both);
  expect(store.getState().User.info).toHaveProperty('user_id', 7);
  expect(fakeHttp.sent('/users/details')).toHaveLength(1);
});

test('two callers get the same configuration, not an empty one', async () => {
  const store = setUp();
  // The false status does not make this call fail: the answer is kept whole.
  fakeHttp.answer('/app_configuration', { status: false, sendbird_participant_id: 's1' });
  const answers = await Promise.all(
    [1, 2].map(() => store.dispatch(userActions.fetchAppConfigIfNeeded())),
  );
  expect(answers.map((answer) => answer.sendbird_participant_id)).toEqual(['s1', 's1']);
  expect(store.getState().User.fetchAppConfig).toEqual(answers[0]);
  expect(fakeHttp.sent('/app_configuration')).toHaveLength(1);
});
