/*
 * Stores texts in `localStorage`, which also holds the keychain's entries. Each method waits for
 * the simulated device to be ready before it touches the storage.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import type { KeyValueStore } from './types';

/** The browser's storage also plays the phone's keychain: entries of the keychain have this prefix. */
export const SECURE_PREFIX = 'secure:';

export const keyValueStore: KeyValueStore = {
  async getItem(key) {
    await simulatedDevice.ready();
    return localStorage.getItem(key);
  },
  async setItem(key, value) {
    await simulatedDevice.ready();
    localStorage.setItem(key, value);
  },
  async removeItem(key) {
    await simulatedDevice.ready();
    localStorage.removeItem(key);
  },
  async keys() {
    await simulatedDevice.ready();
    // `localStorage` gives its keys only by index, and the type of `key` allows null, so nulls are
    // dropped before the prefix is checked.
    const keys = Array.from({ length: localStorage.length }, (_, index) => localStorage.key(index));
    // Leaves out the keychain's entries, so that removing everything `keys` lists spares the
    // secrets.
    return keys.filter((key) => key !== null).filter((key) => !key.startsWith(SECURE_PREFIX));
  },
  async removeItems(keys) {
    await simulatedDevice.ready();
    for (const key of keys) localStorage.removeItem(key);
  },
};
