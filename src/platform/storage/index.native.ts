/*
 * Splits the app's texts between two stores: keys listed in `secrets` go to the secure store, the
 * others to AsyncStorage. A call that touches a secret first waits for the preparation shared
 * through `ready`, and `allKeys` waits for it too. Callers see a single store, because the answers
 * of both are joined.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import type { Storage } from './types';

/** Kept in the phone's secure store, under the same names. */
const secrets = ['vl-auth-token', 'google-access-token', 'google-id-token', 'fb-access-token'];
const isSecret = (key: string) => secrets.includes(key);
const isPlain = (key: string) => !isSecret(key);

const readyMark = 'secure-store-ready';
let ready: Promise<void> | undefined;

/**
 * Once per install: an iOS keychain outlives the app, so what an earlier install left there is
 * removed, and secrets that older versions kept in the plain store move over.
 */
async function prepareSecrets() {
  if (await AsyncStorage.getItem(readyMark)) return;
  const old = await AsyncStorage.multiGet(secrets);
  for (const [key, value] of old) {
    if (value === null) await SecureStore.deleteItemAsync(key);
    else await SecureStore.setItemAsync(key, value);
  }
  // Plain copies go only once each has been written to the secure store, so a failed write loses
  // none of them.
  await AsyncStorage.multiRemove(secrets);
  await AsyncStorage.setItem(readyMark, 'true');
}

function secretsReady() {
  // Calls made at the same time share one promise. A failure clears it, so the next call tries
  // again instead of getting the old rejection.
  ready ??= prepareSecrets().catch((failure) => {
    ready = undefined;
    throw failure;
  });
  return ready;
}

export const storage: Storage = {
  async get(keys) {
    if (keys.some(isSecret)) await secretsReady();
    const plain = new Map(await AsyncStorage.multiGet(keys.filter(isPlain)));
    // Answers keep the order of `keys`, whichever store each one comes from.
    return Promise.all(
      keys.map(async (key): Promise<[string, string | null]> => [
        key,
        isSecret(key) ? await SecureStore.getItemAsync(key) : (plain.get(key) ?? null),
      ]),
    );
  },
  async set(pairs) {
    if (pairs.some(([key]) => isSecret(key))) await secretsReady();
    await AsyncStorage.multiSet(
      pairs.filter(([key]) => isPlain(key)).map(([key, value]) => [key, value]),
    );
    for (const [key, value] of pairs) {
      if (isSecret(key)) await SecureStore.setItemAsync(key, value);
    }
  },
  async remove(keys) {
    if (keys.some(isSecret)) await secretsReady();
    await AsyncStorage.multiRemove(keys.filter(isPlain));
    await Promise.all(keys.filter(isSecret).map((key) => SecureStore.deleteItemAsync(key)));
  },
  async allKeys() {
    await secretsReady();
    // A caller that removes every key it is told of would otherwise take the mark too, and the
    // next start would delete the secrets stored since.
    const plain = (await AsyncStorage.getAllKeys()).filter((key) => key !== readyMark);
    const stored = await Promise.all(secrets.map((key) => SecureStore.getItemAsync(key)));
    return [...plain, ...secrets.filter((_, index) => stored[index] !== null)];
  },
};
