import { localNotifications } from '@/platform/local-notifications';

interface Notice {
  title: string;
  text: string;
  /** Comes back when the notification is pressed. */
  data?: Record<string, unknown>;
}

/** Shows a notification that goes away when it is pressed. */
export function notify(notice: Notice) {
  const id = Math.floor(Math.random() * 1000);
  localNotifications.show({ id, autoCancel: true, ...notice });
}
