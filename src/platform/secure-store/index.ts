/*
 * Keeps its entries in the key-value store, where the prefix separates them; all three methods
 * must use the same one.
 */
import { keyValueStore, SECURE_PREFIX } from '@/platform/key-value-store';
import type { SecureStore } from './types';

export const secureStore: SecureStore = {
  getItem: (key) => keyValueStore.getItem(SECURE_PREFIX + key),
  setItem: (key, value) => keyValueStore.setItem(SECURE_PREFIX + key, value),
  removeItem: (key) => keyValueStore.removeItem(SECURE_PREFIX + key),
};
