import type { Permission, PermissionAnswer } from './types';

/**
 * The system shows one question at a time and fails a second: others wait for their turn, and
 * whoever asks for what is being asked already gets the same answer.
 */
export function oneAtATime(request: (permission: Permission) => Promise<PermissionAnswer>) {
  const pending = new Map<Permission, Promise<PermissionAnswer>>();
  let last: Promise<unknown> = Promise.resolve();
  return (permission: Permission): Promise<PermissionAnswer> => {
    const asked = pending.get(permission);
    if (asked) return asked;
    const answer = last.then(() => request(permission)).finally(() => pending.delete(permission));
    pending.set(permission, answer);
    last = answer.catch(() => {});
    return answer;
  };
}
