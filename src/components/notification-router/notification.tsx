import { useEffect, useEffectEvent, useState } from 'react';

import type { Id } from '@/core/api/read';
import { useNotifications } from '@/core/notifications/notification-context';
import { showPush } from '@/core/notifications/show-push';
import { cutLink, jsonRecord, withPlainIds } from '@/navigation/routes/cut-link';
import type { HomeRouteRequest } from '@/navigation/routes/home-page-codes';
import type { PushMessage } from '@/platform/push/types';

interface Props {
  /** The router of the home screen. */
  handleNotificationNavigationChange: (data: HomeRouteRequest) => unknown;
  handleNotificationSelectedCar: (carId: Id) => unknown;
  /** The link router, bound to the home screen. */
  handleLinks: (path: string, params: Record<string, any>) => unknown;
}

/** Two home screens can be there at once, in the tabs and beside them: the first one acts. */
const routers: object[] = [];

/** Draws nothing: shows the pushes of an open app, and goes where a pressed one or a link points. */
export function Notification({
  handleNotificationNavigationChange,
  handleNotificationSelectedCar,
  handleLinks,
}: Props) {
  const { state, dispatch } = useNotifications();
  const { inAppNotification, notification, initialLink } = state;
  const [self] = useState(() => ({}));
  const acts = useEffectEvent(() => routers[0] === self);

  const showInApp = useEffectEvent(() => {
    if (acts() && Object.keys(inAppNotification).length > 0) showPush(inAppNotification);
  });

  const route = useEffectEvent(({ data: fields = {} }: PushMessage) => {
    dispatch({ type: 'clearNotification' });
    const { car: carText, ...data } = fields;
    const car = typeof carText === 'string' ? jsonRecord(carText) : undefined;
    if (car?.id) handleNotificationSelectedCar(car.id as Id);
    handleNotificationNavigationChange({ ...withPlainIds(data), car });
  });

  const follow = useEffectEvent((link: string) => {
    const { path, params } = cutLink(link);
    handleLinks(path, params);
    dispatch({ type: 'clearInitialLink' });
  });

  const leave = useEffectEvent(() => {
    if (acts()) dispatch({ type: 'clearNotification' });
    routers.splice(routers.indexOf(self), 1);
  });

  useEffect(() => {
    routers.push(self);
    return () => leave();
  }, [self]);
  useEffect(() => showInApp(), [inAppNotification]);
  // The navigators around a new home screen can be told to go on once all of them are there. Until
  // then the one reaction may have emptied what the other is about.
  useEffect(() => {
    if (acts() && Object.keys(notification).length > 0) queueMicrotask(() => route(notification));
  }, [notification]);
  useEffect(() => {
    if (acts() && initialLink) queueMicrotask(() => follow(initialLink));
  }, [initialLink]);
  return null;
}
