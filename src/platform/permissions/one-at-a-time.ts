import type { Permission, PermissionAnswer } from './types';

let last: Promise<unknown> = Promise.resolve();

/** The system shows one question at a time and fails a second: others wait for their turn. */
export function inTurn<Answer>(question: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(question);
  last = answer.catch(() => {});
  return answer;
}

/** Whoever asks for what is being asked already gets the same answer. */
export function oneAtATime(request: (permission: Permission) => Promise<PermissionAnswer>) {
  const pending = new Map<Permission, Promise<PermissionAnswer>>();
  return (permission: Permission): Promise<PermissionAnswer> => {
    const asked = pending.get(permission);
    if (asked) return asked;
    const answer = inTurn(() => request(permission)).finally(() => pending.delete(permission));
    pending.set(permission, answer);
    return answer;
  };
}
