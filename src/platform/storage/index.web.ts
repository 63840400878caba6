/*
 * Keeps texts in the browser's localStorage; being async, the methods turn a throw, such as a full
 * quota, into a rejection.
 */
import type { Storage } from './types';

export const storage: Storage = {
  get: async (keys) => keys.map((key) => [key, localStorage.getItem(key)]),
  set: async (pairs) => pairs.forEach(([key, value]) => localStorage.setItem(key, value)),
  remove: async (keys) => keys.forEach((key) => localStorage.removeItem(key)),
  allKeys: async () => Object.keys(localStorage),
};
