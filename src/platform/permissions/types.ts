export type Permission =
  | 'camera'
  | 'photos'
  | 'location'
  | 'contacts'
  | 'notifications'
  /** Writing to the files that apps share, which only Android before version 13 asks for. */
  | 'storage';

/** Denied can be asked for again; blocked can only be changed in the system's settings. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  check(permission: Permission): Promise<PermissionAnswer>;
  /** Shows the system's question where it can still change the answer; one at a time. */
  request(permission: Permission): Promise<PermissionAnswer>;
}
