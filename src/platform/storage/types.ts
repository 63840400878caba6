/** Texts that outlive the app's run. A failure rejects; nothing stored reads as null. */
export interface Storage {
  get(keys: readonly string[]): Promise<[key: string, value: string | null][]>;
  set(pairs: readonly (readonly [key: string, value: string])[]): Promise<void>;
  remove(keys: readonly string[]): Promise<void>;
  allKeys(): Promise<string[]>;
}
