import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type NotificationResponse,
} from 'expo-notifications';
import { Platform } from 'react-native';

export const isPush = ({ notification }: NotificationResponse) =>
  (notification.request.trigger as { type?: string } | null)?.type === 'push';

export const payloadOf = ({ notification }: NotificationResponse): Record<string, any> =>
  (notification.request.trigger as { payload?: Record<string, any> | null } | null)?.payload ?? {};

/** An iPhone's push that names its screen is dealt with like a notification of the app's own. */
const namesScreen = (response: NotificationResponse) =>
  Platform.OS === 'ios' && isPush(response) && 'app_extra' in payloadOf(response);

const keyOf = ({ notification }: NotificationResponse) =>
  `${notification.request.identifier} ${notification.date}`;

/**
 * The press that launched the app, taken once: the service keeps it, and would tell of it again
 * after the app's code was loaded anew.
 */
const launch = getLastNotificationResponse();
if (launch) clearLastNotificationResponse();

const belongsTo = { push: isPush, local: (response: NotificationResponse) => !isPush(response) };

/** Pushes and the app's own notifications are pressed through one service; each port hears its own. */
export function responses(port: keyof typeof belongsTo) {
  const isOurs = (response: NotificationResponse) =>
    namesScreen(response) ? port === 'local' : belongsTo[port](response);
  return {
    launch: launch && isOurs(launch) ? launch : null,
    listen(listener: (response: NotificationResponse) => void) {
      const subscription = addNotificationResponseReceivedListener((response) => {
        const isLaunch = launch && keyOf(launch) === keyOf(response);
        if (!isLaunch && isOurs(response)) listener(response);
      });
      return () => subscription.remove();
    },
  };
}
