/*
 * Keeps texts in a map that tests can fill and inspect. Each storage call passes through
 * `onItems`, so a set `failure` rejects it before the map is touched.
 */
import type { Storage } from './types';

/** What tests store, read and break. */
export const fakeStorage = {
  items: new Map<string, string>(),
  failure: undefined as Error | undefined,
  reset() {
    fakeStorage.items.clear();
    fakeStorage.failure = undefined;
  },
};

async function onItems<T>(operation: (items: Map<string, string>) => T): Promise<T> {
  if (fakeStorage.failure) throw fakeStorage.failure;
  return operation(fakeStorage.items);
}

export const storage: Storage = {
  // A missing key reads as null, while a stored empty text comes back as it is.
  get: (keys) => onItems((items) => keys.map((key) => [key, items.get(key) ?? null])),
  set: (pairs) => onItems((items) => pairs.forEach(([key, value]) => items.set(key, value))),
  remove: (keys) => onItems((items) => keys.forEach((key) => items.delete(key))),
  allKeys: () => onItems((items) => [...items.keys()]),
};
