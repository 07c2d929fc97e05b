/*
 * Reads, writes and removes one text at a time, choosing the encrypted or the ordinary store by
 * the key alone, so a key is looked up where it was written.
 */
import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { SECURE_KEYS } from './keys';

/** The stored text, or null if there is none. */
export const getItem = (key: string): Promise<string | null> => storeOf(key).getItem(key);

export const setItem = (key: string, value: string): Promise<void> =>
  storeOf(key).setItem(key, value);

export const removeItem = (key: string): Promise<void> => storeOf(key).removeItem(key);

const storeOf = (key: string) => (SECURE_KEYS.includes(key) ? secureStore : keyValueStore);
