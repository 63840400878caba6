/*
 * Checks what callers of the key-value store see when a key or value is empty or the storage
 * fails.
 */
import { crashLines } from '@/platform/crash-log/fake';
import { fakeStorage } from '@/platform/storage/fake';

import { keyValueStore } from './key-value-store';

beforeEach(() => void (crashLines.length = 0));

test('an empty value is refused by set, without its value in the log, and stored by multiSet', async () => {
  await keyValueStore.set('name', 'old');
  await keyValueStore.set('name', '');
  // The empty key makes set return before it reaches the storage, and its log line names only the
  // key.
  await keyValueStore.set('', 'a-session-token');
  expect(await keyValueStore.get('name')).toBe('old');
  expect(crashLines.join()).not.toContain('a-session-token');
  await keyValueStore.multiSet([['name', '']]);
  expect(await keyValueStore.multiGet(['none', 'name'])).toEqual([
    ['none', undefined],
    ['name', ''],
  ]);
});

test('a failing store reads as the empty text', async () => {
  fakeStorage.failure = new Error('disk full');
  expect(await keyValueStore.get('name')).toBe('');
  expect(await keyValueStore.getAllKeys()).toBe('');
  // The failed write still resolves; only the logged line, built from the operation's name and the
  // error, tells of it.
  await keyValueStore.set('name', 'x');
  expect(crashLines.at(-1)).toBe('async storage set = Error: disk full');
});
