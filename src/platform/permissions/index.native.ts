/*
 * Translates the app's permission names into those of react-native-permissions, and its statuses
 * back into the app's answers. `check` and `request` both run through `ask` and differ in the
 * library functions they hand it.
 */
import { Platform } from 'react-native';
import {
  check,
  checkNotifications,
  type Permission as SystemPermission,
  PERMISSIONS,
  type PermissionStatus,
  request,
  requestNotifications,
} from 'react-native-permissions';

import { oneAtATime } from './one-at-a-time';
import type { Permission, PermissionAnswer, Permissions } from './types';

/**
 * Notifications go through library functions of their own, so they have no name in the table;
 * leaving out another permission is a type error.
 */
type Named = Exclude<Permission, 'notifications'>;

const { ANDROID, IOS } = PERMISSIONS;

/**
 * On Android `Platform.Version` is the API level. From 33, which is Android 13, images have a
 * permission of their own; 32 still asks for reading storage. An undefined name makes `ask` answer
 * 'unavailable' without calling the library.
 */
const names: Record<Named, SystemPermission | undefined> =
  Platform.OS === 'android'
    ? {
        camera: ANDROID.CAMERA,
        photos:
          Number(Platform.Version) >= 33
            ? ANDROID.READ_MEDIA_IMAGES
            : ANDROID.READ_EXTERNAL_STORAGE,
        location: ANDROID.ACCESS_FINE_LOCATION,
        contacts: ANDROID.READ_CONTACTS,
        storage: ANDROID.WRITE_EXTERNAL_STORAGE,
      }
    : {
        camera: IOS.CAMERA,
        photos: IOS.PHOTO_LIBRARY,
        location: IOS.LOCATION_WHEN_IN_USE,
        contacts: IOS.CONTACTS,
        storage: undefined,
      };

/** A host who shares some pictures or contacts has granted those. */
const answerOf = (status: PermissionStatus): PermissionAnswer =>
  status === 'limited' ? 'granted' : status;

async function ask(
  permission: Permission,
  named: (name: SystemPermission) => Promise<PermissionStatus>,
  notifications: () => Promise<{ status: PermissionStatus }>,
): Promise<PermissionAnswer> {
  if (permission === 'notifications') return answerOf((await notifications()).status);
  const name = names[permission];
  return name ? answerOf(await named(name)) : 'unavailable';
}

export const permissions: Permissions = {
  // A check shows nothing to the host, so it needn't wait in the queue that requests go through.
  check: (permission) => ask(permission, check, checkNotifications),
  request: oneAtATime((permission) => ask(permission, request, requestNotifications)),
};
