import { signOut } from '@/core/session/sign-out';
import { fakeChat } from '@/platform/chat/fake';
import { fakeWebViews } from '@/platform/web-view/fake';

import { followHost } from './follow-host';

test('the chat and the web pages forget a host who has signed out', async () => {
  Object.assign(fakeChat, { user: { id: 'host-1' }, pushes: true });
  followHost();
  await signOut(() => {});
  await new Promise((resolve) => setTimeout(resolve));
  expect(fakeChat).toMatchObject({ user: undefined, pushes: false });
  expect(fakeWebViews.removed).toEqual(['authToken']);
});
