/*
 * Asks the phone's store for its review prompt, and throws before asking if none is available.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  async request() {
    if (!(await isAvailableAsync())) throw new Error('The store offers no review prompt here');
    await requestReview();
  },
};
