import { oneAtATime } from './one-at-a-time';
import type { Permission, PermissionAnswer, Permissions } from './types';

/**
 * What the browser calls them. The rest needs no permission there: the host picks each file, and
 * notifications are banners of the app's own.
 */
const names: Partial<Record<Permission, string>> = {
  camera: 'camera',
  location: 'geolocation',
};

async function check(permission: Permission): Promise<PermissionAnswer> {
  const name = names[permission];
  if (!name) return 'granted';
  const { state } = await navigator.permissions.query({ name: name as PermissionName });
  return ({ granted: 'granted', prompt: 'denied', denied: 'blocked' } as const)[state];
}

/**
 * The browser has no question of its own: it asks when the thing itself is used. For the position that
 * is the caller's next step.
 */
const uses: Partial<Record<Permission, () => Promise<unknown>>> = {
  async camera() {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    stream.getTracks().forEach((track) => track.stop());
  },
};

async function request(permission: Permission): Promise<PermissionAnswer> {
  const before = await check(permission);
  const tryOut = uses[permission];
  if (before !== 'denied' || !tryOut) return before;
  try {
    await tryOut();
  } catch (failure) {
    if ((failure as Error).name === 'NotFoundError') return 'unavailable';
  }
  return check(permission);
}

export const permissions: Permissions = { check, request: oneAtATime(request) };
