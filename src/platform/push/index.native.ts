/*
 * Turns what expo-notifications delivers into the app's `PushMessage`. Pushes reach the app by
 * three ways: a listener while it is open, a background task, and the shared `responses('push')`
 * for those that were pressed. The first and last carry a notification request and go through
 * `messageOf`; the task's payload has another shape and goes through `backgroundMessage`.
 */
import {
  addNotificationReceivedListener,
  getDevicePushTokenAsync,
  registerTaskAsync,
  type NotificationRequest,
  type NotificationTaskPayload,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';

import { responses } from '@/platform/local-notifications/responses';

import type { Push, PushMessage } from './types';

const BACKGROUND_TASK = 'push-in-background';

interface PushTrigger {
  type?: string;
  remoteMessage?: {
    data?: Record<string, string>;
    notification: { title?: any; body?: any } | null;
  };
  payload?: Record<string, any>;
}

/** Android delivers the message itself; an iPhone its fields, with the texts apart. */
function messageOf({ content, trigger }: NotificationRequest): PushMessage {
  // The trigger may be null. Where there is a `remoteMessage`, its texts alone count, so one with
  // data only yields no `notification`. A title 'Hi' without a body becomes { title: 'Hi', body:
  // '' }.
  const { remoteMessage, payload } = (trigger ?? {}) as PushTrigger;
  const { title, body } = remoteMessage ? (remoteMessage.notification ?? {}) : content;
  return {
    ...((title || body) && { notification: { title: title ?? '', body: body ?? '' } }),
    data: remoteMessage?.data ?? payload ?? content.data ?? {},
  };
}

function backgroundMessage(payload: NotificationTaskPayload): PushMessage | undefined {
  // A payload with an `actionIdentifier` tells of a press, not of an arrival, so the background
  // handler doesn't get it.
  if ('actionIdentifier' in payload) return undefined;
  // `dataString` carries the app's fields as JSON; without it, the remaining entries are the
  // fields themselves.
  const { dataString, ...fields } = payload.data;
  return {
    ...(payload.notification && { notification: payload.notification }),
    data: dataString ? JSON.parse(dataString) : fields,
  };
}

export const push: Push = {
  setBackgroundHandler(handler) {
    // The task is defined before it is registered, because the system starts it by this name.
    defineTask<NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
      // the task also runs with the app open, where the app's own listener has the message
      if (AppState.currentState === 'active') return;
      const message = backgroundMessage(data);
      if (message) handler(message);
    });
    // When registering fails, the app goes on without background delivery and the caller isn't
    // told.
    registerTaskAsync(BACKGROUND_TASK).catch(() => {});
  },
  onMessage(listener) {
    const subscription = addNotificationReceivedListener(({ request }) => {
      // The library reports local notifications here too; the trigger's type keeps them from the
      // listener.
      if ((request.trigger as PushTrigger | null)?.type === 'push') listener(messageOf(request));
    });
    return () => subscription.remove();
  },
  onOpened: (listener) =>
    responses('push').listen(({ notification }) => listener(messageOf(notification.request))),
  async initialMessage() {
    const { launch } = responses('push');
    return launch && messageOf(launch.notification.request);
  },
  // This is the platform's own device token, not an Expo push token.
  token: async () => (await getDevicePushTokenAsync()).data,
};
