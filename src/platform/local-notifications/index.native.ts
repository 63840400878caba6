/*
 * Shows the app's own notifications through expo-notifications and turns presses into the port's
 * own shape. createChannel keeps the channel that later calls of show use, so it belongs before
 * them. The responses module decides which presses are heard here, and pressOf reduces each to
 * data, button label and payload.
 */
import {
  addPushTokenListener,
  AndroidImportance,
  DEFAULT_ACTION_IDENTIFIER,
  dismissAllNotificationsAsync,
  dismissNotificationAsync,
  getDevicePushTokenAsync,
  scheduleNotificationAsync,
  setNotificationCategoryAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  type NotificationResponse,
} from 'expo-notifications';
import { Platform } from 'react-native';

import { isPush, payloadOf, responses } from './responses';
import type { LocalNotification, LocalNotifications, NotificationPress } from './types';

let channelId: string | undefined;

/**
 * Showing and cancelling return nothing to wait for, so a rejection ends here instead of going
 * unhandled.
 */
const ignoreFailure = () => {};

// With the app open a push is shown by the app itself; its own notifications show as always.
setNotificationHandler({
  async handleNotification({ request }) {
    // A null trigger, which show uses while there is no channel, counts as the app's own.
    const isOwn = (request.trigger as { type?: string } | null)?.type !== 'push';
    return {
      shouldShowBanner: isOwn,
      shouldShowList: isOwn,
      shouldPlaySound: isOwn,
      shouldSetBadge: false,
    };
  },
});

/** Buttons belong to a category of notifications, which is named after them. */
async function categoryOf(actions: readonly string[] | undefined) {
  if (!actions?.length) return undefined;
  // "Call" and "Show car" give "Call_Show_car".
  const category = actions.join('_').replace(/\W/g, '_');
  // The category must exist before a notification names it, so this is awaited. The label doubles
  // as the identifier, which is how a press can report it.
  await setNotificationCategoryAsync(
    category,
    actions.map((label) => ({ identifier: label, buttonTitle: label })),
  );
  return category;
}

async function show({ id, title, text, autoCancel, color, actions, data }: LocalNotification) {
  // The identifier is the id as text, the same that cancel uses. Neither form of the trigger holds
  // a time, so the notification appears at once.
  await scheduleNotificationAsync({
    identifier: String(id),
    content: {
      title,
      body: text,
      autoDismiss: autoCancel ?? false,
      color,
      data,
      categoryIdentifier: await categoryOf(actions),
    },
    trigger: channelId ? { channelId } : null,
  });
}

/**
 * A press on the notification itself has the default identifier and gets no action; the spreads
 * leave such fields out altogether.
 */
function pressOf(response: NotificationResponse): NotificationPress {
  const { actionIdentifier, notification } = response;
  return {
    data: notification.request.content.data ?? {},
    ...(actionIdentifier !== DEFAULT_ACTION_IDENTIFIER && { action: actionIdentifier }),
    ...(isPush(response) && { payload: payloadOf(response) }),
  };
}

export const localNotifications: LocalNotifications = {
  async createChannel(id, name) {
    // Set before anything is awaited, so a show right after the call already uses the channel.
    channelId = id;
    if (Platform.OS !== 'android') return;
    await setNotificationChannelAsync(id, { name, importance: AndroidImportance.HIGH });
  },
  show: (notification) => void show(notification).catch(ignoreFailure),
  cancel: (id) => void dismissNotificationAsync(String(id)).catch(ignoreFailure),
  cancelAll: () => void dismissAllNotificationsAsync().catch(ignoreFailure),
  onPress(listener) {
    const { launch, listen } = responses('local');
    // The launching press is handed over during this call, before the caller holds the function
    // that unsubscribes.
    if (launch) listener(pressOf(launch));
    return listen((response) => listener(pressOf(response)));
  },
  onToken(listener) {
    if (Platform.OS !== 'ios') return () => {};
    getDevicePushTokenAsync()
      .then(({ data }) => listener(data))
      .catch(ignoreFailure);
    // The system may issue another token later, so the listener can be called more than once.
    const subscription = addPushTokenListener(({ data }) => listener(data));
    return () => subscription.remove();
  },
};
