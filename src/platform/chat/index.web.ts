import { standIn } from '@/platform/stand-in';

import type { Chat } from './types';

const report = (operation: string, data?: object) => standIn.report('chat', { operation, ...data });

export const chat: Chat = {
  // Of the settings only `appId` is reported.
  start: ({ appId }) => report('start', { appId }),
  connect: async (user) => report('connect', { user }),
  disconnect: async () => report('disconnect'),
  unregisterPushToken: async () => report('unregisterPushToken'),
  // Messages arrive as objects; the listener gets the bare number.
  onUnreadCount: (listener) =>
    standIn.listen('chat', ({ unread }: { unread: number }) => listener(unread)),
};
