/*
 * Starts the session followers once for both tests, then signs a host in and out through the real
 * session functions. What reached the fake HTTP, chat and web view is checked after a timer has
 * let the followers finish.
 */
import { SaveVlUser } from '@/core/session/auth-storage';
import { signOut } from '@/core/session/sign-out';
import { fakeChat } from '@/platform/chat/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeWebViews } from '@/platform/web-view/fake';

import { followHost } from './follow-host';

const settled = () => new Promise((resolve) => setTimeout(resolve));

beforeAll(followHost);

test('the device gets the pushes of a host who has signed in', async () => {
  fakeHttp.answer('', { status: true });
  await SaveVlUser({ user_id: 1, auth_token: 'new' });
  await settled();
  // Destructuring the first request also fails the test if none was sent.
  const [{ headers, body }] = fakeHttp.sent('/notification_token');
  expect(headers).toMatchObject({ 'auth-token': 'new' });
  expect(JSON.parse(String(body))).toEqual({ 'auth-token': 'new', token: 'messaging-token' });
});

test('the chat and the web pages forget a host who has signed out', async () => {
  // Gives the chat a user and pushes first, so that the sign-out has something to clear.
  Object.assign(fakeChat, { user: { id: 'host-1' }, pushes: true });
  await signOut(() => {});
  await settled();
  expect(fakeChat).toMatchObject({ user: undefined, pushes: false });
  expect(fakeWebViews.removed).toEqual(['authToken']);
});
