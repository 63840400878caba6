/*
 * Plays the chat service for tests, with the connected user, push registration and number of
 * connections kept in `fakeChat`.
 */
import type { Chat, ChatUser } from './types';

export const fakeChat = {
  user: undefined as ChatUser | undefined,
  /** Whether the service may send pushes to the device. */
  pushes: false,
  connections: 0,
  failure: undefined as Error | undefined,
  reset: () =>
    void Object.assign(fakeChat, {
      user: undefined,
      pushes: false,
      connections: 0,
      failure: undefined,
    }),
};

export const chat: Chat = {
  start: () => {},
  async connect(user) {
    // Thrown before anything changes, so a failed attempt leaves user and count as they were.
    if (fakeChat.failure) throw fakeChat.failure;
    Object.assign(fakeChat, { user, pushes: true, connections: fakeChat.connections + 1 });
  },
  async disconnect() {
    fakeChat.user = undefined;
  },
  async unregisterPushToken() {
    // `disconnect` clears the user, so code that unregisters after it fails here.
    if (!fakeChat.user) throw new Error('Nobody is connected');
    fakeChat.pushes = false;
  },
  // The listener is never called; the answer is an unsubscribe that does nothing.
  onUnreadCount: () => () => {},
};
