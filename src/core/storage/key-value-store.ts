import { crashLog } from '@/platform/crash-log';
import { storage } from '@/platform/storage';

/** Failures of the store never reach a caller: they are logged, and read as the empty text. */
async function guarded<Result>(name: string, operation: () => Promise<Result>) {
  try {
    return await operation();
  } catch (failure) {
    crashLog.log(`async storage ${name} = ${failure}`);
    return '' as const;
  }
}

export const keyValueStore = {
  /** The stored text; nothing when there is none; the empty text when it can't be read. */
  async get(key: string): Promise<string | undefined> {
    if (!key) {
      crashLog.log(`async storage get empty key= ${key}`);
      return undefined;
    }
    return guarded('get', async () => (await storage.get([key]))[0][1] ?? undefined);
  },

  /** An empty value is refused and the old one stays: use `remove` or `multiSet` to clear it. */
  async set(key: string, value: string): Promise<void> {
    if (!key || !value) {
      // the value may be a token, so only the key is written down
      crashLog.log(`async storage set empty key ${key} or value `);
      return;
    }
    await guarded('set', () => storage.set([[key, value]]));
  },

  async remove(key: string): Promise<void> {
    if (!key) {
      crashLog.log(`async storage remove empty key= ${key}`);
      return;
    }
    await guarded('remove', () => storage.remove([key]));
  },

  multiGet: (keys: readonly string[]) =>
    guarded('multiGet', async () =>
      (await storage.get(keys)).map(([key, value]) => [key, value ?? undefined] as const),
    ),

  multiSet: async (pairs: readonly (readonly [string, string])[]): Promise<void> => {
    await guarded('multiSet', () => storage.set(pairs));
  },

  multiRemove: async (keys: readonly string[]): Promise<void> => {
    await guarded('multiRemove', () => storage.remove(keys));
  },

  getAllKeys: () => guarded('getAllKeys', () => storage.allKeys()),
};
