/*
 * Reports the review request to the simulated device instead of asking a store.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  async request() {
    simulatedDevice.report('store-review');
  },
};
