import { type ComponentType, useLayoutEffect, useReducer, useState } from 'react';

import {
  NotificationContext,
  notificationReducer,
  noNotification,
} from '@/core/notifications/notification-context';
import { startNotifications } from '@/core/notifications/start-notifications';

/** Shares the pushes and pressed notifications with the whole app, and takes them from the start. */
export function withNotification(Component: ComponentType) {
  return function NotificationApp() {
    const [state, dispatch] = useReducer(notificationReducer, noNotification);
    const [isReady, setReady] = useState(false);
    // in one go with the first drawing, so that the app itself follows without a pause
    useLayoutEffect(() => {
      startNotifications(dispatch, () => {});
      setReady(true);
    }, []);
    if (!isReady) return null;
    return (
      <NotificationContext value={{ state, dispatch }}>
        <Component />
      </NotificationContext>
    );
  };
}
