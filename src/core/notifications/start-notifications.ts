/*
 * Connects the phone's notifications to the app's state: arriving pushes, pressed notifications
 * and the iPhone's token become actions for the record function that the caller passes in. A push
 * made visible by the app carries a marking type, by which its press is told from that of a
 * feature's own notification. The permission question, the registration of the token and the
 * tracking question start alongside, and nothing here waits for them.
 */
import type { Dispatch } from 'react';

import { track } from '@/core/analytics/analytics';
import { bundleFlavor } from '@/core/config/tenant-settings';
import { keyValueStore } from '@/core/storage/key-value-store';
import { device } from '@/platform/device';
import { localNotifications } from '@/platform/local-notifications';
import type { NotificationPress } from '@/platform/local-notifications/types';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';

import { registerStoredSession, setIosToken } from './device-registration';
import type { NotificationAction } from './notification-context';
import { IN_APP_NOTIFICATION } from './show-push';
import { withMoEngage } from './tracking-prompt';

/**
 * Hides TypeScript's built-in Record in this module: here it is the function that takes an action.
 */
type Record = Dispatch<NotificationAction>;

/** Deals with a pressed notification that is no push, such as a photo's failed upload. */
export type NotificationActions = (notification: { action?: string; [field: string]: any }) => void;

function localNotificationConfigure(record: Record, notificationActions: NotificationActions) {
  const { tenant } = bundleFlavor;
  void localNotifications.createChannel(
    `${tenant}_notification_channel`,
    `${tenant} Notification Channel`,
  );
  localNotifications.onToken((token) => {
    record({ type: 'setIosToken', payload: token });
    void setIosToken(token);
  });
  localNotifications.onPress(({ data, action, payload }: NotificationPress) => {
    // The pressed button joins the data, so that a receiver finds both in one record; without a
    // button no action field is added.
    const notification = { ...data, ...(action && { action }) };
    if (data.type === IN_APP_NOTIFICATION) {
      record({ type: 'localNotification', payload: { data: notification } });
      return;
    }
    notificationActions(notification);
    // The data is consulted just when there is no payload at all; an empty payload counts as one.
    // This part runs after the feature's handler, so an iPhone's press can reach both.
    const screenData = (payload ?? data).app_extra?.screenData;
    if (device.platform === 'ios' && screenData?.app_page) {
      record({ type: 'getInitialNotification', payload: { data: screenData } });
    }
  });
}

function followPushes(record: Record) {
  const recordAs =
    (
      type: 'inAppNotification' | 'notificationOpenApp' | 'getInitialNotification',
      start: 'in_app' | 'background_start' | 'cold_start',
    ) =>
    (message: PushMessage) => {
      void track('link_clicked', { activity: 'pn_recieved', type: start });
      record({ type, payload: message });
    };
  push.onMessage(recordAs('inAppNotification', 'in_app'));
  push.onOpened(recordAs('notificationOpenApp', 'background_start'));
  const launched = recordAs('getInitialNotification', 'cold_start');
  // A start without a push gives no message and records nothing, and a failed lookup is passed
  // over in the same way.
  push.initialMessage().then(
    (message) => message && launched(message),
    () => {},
  );
}

const IGNORE = 'IGNORE_NOTIFICATION_CHECK';

/** A host who has refused once is never asked again. */
async function askToNotify() {
  const ignored = await keyValueStore.get(IGNORE);
  // A stored "false" counts like no note, so the host can be asked.
  if (ignored !== undefined && ignored !== 'false') return;
  try {
    if ((await permissions.check('notifications')) === 'granted') return;
    const answer = await permissions.request('notifications');
    // Other answers leave no note, and the question may come again at the next start.
    if (answer === 'denied' || answer === 'blocked') await keyValueStore.set(IGNORE, 'true');
  } catch {
    await keyValueStore.set(IGNORE, 'true');
  }
}

/** Runs once, when the app first shows; what it sets up lasts for the whole run. */
export function startNotifications(record: Record, notificationActions: NotificationActions) {
  localNotificationConfigure(record, notificationActions);
  followPushes(record);
  void askToNotify();
  void registerStoredSession();
  withMoEngage(record);
}
