/*
 * Answers permission questions from a table that tests fill, and records checks and requests in
 * separate lists. Both read the same `answers`, so a request doesn't change what a later check
 * says.
 */
import type { Permission, PermissionAnswer, Permissions } from './types';

/** What the device answers, by default granted, and what it was asked. */
export const fakePermissions = {
  answers: {} as Partial<Record<Permission, PermissionAnswer | Error>>,
  checked: [] as Permission[],
  requested: [] as Permission[],
  // Changes the object in place, since the methods below read through `fakePermissions`.
  reset: () =>
    void Object.assign(fakePermissions, {
      answers: {},
      checked: [],
      requested: [],
    }),
};

/**
 * A permission without an entry falls to the default. An `Error` is thrown inside an async method,
 * so the caller sees a rejected promise.
 */
function answer(value: PermissionAnswer | Error = 'granted') {
  if (value instanceof Error) throw value;
  return value;
}

export const permissions: Permissions = {
  async check(permission) {
    fakePermissions.checked.push(permission);
    return answer(fakePermissions.answers[permission]);
  },
  async request(permission) {
    fakePermissions.requested.push(permission);
    return answer(fakePermissions.answers[permission]);
  },
};
