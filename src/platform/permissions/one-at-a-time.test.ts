/*
 * Drives the queue by hand: `asked` records which questions have started, and `answers` holds
 * their resolvers so that the test decides when each one ends.
 */
import { oneAtATime } from './one-at-a-time';
import type { PermissionAnswer } from './types';

test('questions wait for each other, the same question is asked once, a failure stops nobody', async () => {
  const asked: string[] = [];
  const answers: ((answer: PermissionAnswer | Promise<never>) => void)[] = [];
  const request = oneAtATime((permission) => {
    asked.push(permission);
    return new Promise((resolve) => answers.push(resolve));
  });
  const camera = request('camera');
  const again = request('camera');
  const storage = request('storage');
  // A question starts in a `then` callback, even when nothing is ahead of it, so the test has to
  // give way once before looking.
  await Promise.resolve();
  expect(asked).toEqual(['camera']);
  // Resolving with a rejected promise makes the question itself fail. Both camera callers hold the
  // same promise and see the same error.
  answers[0](Promise.reject(new Error('no screen')));
  await expect(camera).rejects.toThrow('no screen');
  await expect(again).rejects.toThrow('no screen');
  await Promise.resolve();
  expect(asked).toEqual(['camera', 'storage']);
  answers[1]('granted');
  expect(await storage).toBe('granted');
});
