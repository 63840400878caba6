import { createContext, type Dispatch, useContext } from 'react';

import { ownershipConfig } from '@/core/config/tenant-settings';
import type { OwnershipType, TenantSettings } from '@/core/config/types';
import type { PushMessage } from '@/platform/push/types';

export interface NotificationState {
  /** The last push that arrived while the app was open. */
  inAppNotification: PushMessage;
  /** What the host pressed, to be routed. */
  notification: PushMessage;
  iosToken?: string;
  /** The link with which the app was opened. */
  initialLink?: string;
  isTrackingEnabled?: string;
  /** The edition's settings as the host's ownership programme sees them. */
  programConfig?: Partial<TenantSettings>;
  ownershipType?: string;
}

export type NotificationAction =
  | {
      type:
        | 'inAppNotification'
        | 'getInitialNotification'
        | 'notificationOpenApp'
        | 'localNotification';
      payload: PushMessage;
    }
  | { type: 'setIosToken' | 'initialLinkPresent' | 'trackingPermission'; payload: string }
  | { type: 'setConfigData'; payload: { ownership_type: string } }
  | { type: 'clearInitialLink' | 'clearNotification' };

/** Its empty records stay the same objects, so that whoever watches them sees no change. */
export const noNotification: NotificationState = {
  inAppNotification: {},
  notification: {},
  programConfig: {},
};

export function notificationReducer(
  state: NotificationState = noNotification,
  action: NotificationAction,
): NotificationState {
  switch (action.type) {
    case 'inAppNotification':
      return { ...state, inAppNotification: action.payload };
    case 'getInitialNotification':
    case 'notificationOpenApp':
    case 'localNotification':
      return { ...state, notification: action.payload };
    case 'setIosToken':
      return { ...state, iosToken: action.payload };
    case 'setConfigData': {
      const ownershipType = action.payload.ownership_type;
      const programConfig = ownershipConfig[ownershipType as OwnershipType];
      return { ...state, programConfig, ownershipType };
    }
    case 'initialLinkPresent':
      return { ...state, initialLink: action.payload };
    case 'trackingPermission':
      return { ...state, isTrackingEnabled: action.payload };
    case 'clearInitialLink':
      return { ...state, initialLink: '' };
    case 'clearNotification':
      return noNotification;
    default:
      return { ...state };
  }
}

export interface Notifications {
  state: NotificationState;
  dispatch: Dispatch<NotificationAction>;
}

export const NotificationContext = createContext<Notifications>({
  state: noNotification,
  dispatch: () => {},
});

export const useNotifications = () => useContext(NotificationContext);
