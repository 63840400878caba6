import type { TrackingPermission, TrackingStatus } from './types';

const asksHere = process.env.EXPO_PUBLIC_PLATFORM === 'ios';

/** A browser build that plays an iPhone answers what its storage holds. */
const status = async () =>
  asksHere
    ? ((localStorage.getItem('tracking-permission') as TrackingStatus | null) ?? 'authorized')
    : 'unavailable';

export const trackingPermission: TrackingPermission = { status, request: status };
