import { NativeEventEmitter, NativeModules } from 'react-native';

import type { Chat } from './types';

/** The service's own kit is part of the phone builds that have it, and only of those. */
const kit = NativeModules.HostedChat;
const events = kit && new NativeEventEmitter(kit);

export const chat: Chat = {
  start: (settings) => kit?.start(settings),
  connect: async ({ id, nickname }) => kit?.connect(id, nickname),
  disconnect: async () => kit?.disconnect(),
  unregisterPushToken: async () => kit?.unregisterPushToken(),
  onUnreadCount(listener) {
    const subscription = events?.addListener('unreadCount', listener);
    return () => subscription?.remove();
  },
};
