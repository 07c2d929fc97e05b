/*
 * Reports the share first, then opens the browser's own sheet. A browser without one counts as
 * having shared.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import type { Share } from './types';

export const share: Share = {
  async shareText(text, title, address) {
    simulatedDevice.report('shared', { text, title, address });
    if (!globalThis.navigator?.share) return true;
    try {
      await navigator.share({ text, title });
      return true;
    } catch {
      return false;
    }
  },
};
