/** Keeps texts when the app is closed. Not for secrets, because they are stored unencrypted. */
export type KeyValueStore = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  /** The keys of all stored texts. */
  keys(): Promise<readonly string[]>;
  removeItems(keys: readonly string[]): Promise<void>;
};
