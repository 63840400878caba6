/*
 * Turns the system's tracking answer into the app's own words, and answers 'unavailable' without
 * asking outside iOS or where the library isn't available. Requests go through `inTurn`; reading
 * the status doesn't wait for a turn.
 */
import {
  getTrackingPermissionsAsync,
  isAvailable,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { Platform } from 'react-native';

import { inTurn } from '@/platform/permissions/one-at-a-time';

import type { TrackingPermission, TrackingStatus } from './types';

const statuses = {
  granted: 'authorized',
  denied: 'denied',
  undetermined: 'not-determined',
} as const;

async function read(ask: typeof getTrackingPermissionsAsync): Promise<TrackingStatus> {
  const asksHere = Platform.OS === 'ios' && isAvailable();
  return asksHere ? statuses[(await ask()).status] : 'unavailable';
}

export const trackingPermission: TrackingPermission = {
  status: () => read(getTrackingPermissionsAsync),
  request: () => inTurn(() => read(requestTrackingPermissionsAsync)),
};
