import { simulatedDevice } from '@/platform/simulated-device';
import type { Linking } from './types';

export type { Linking } from './types';

export const linking: Linking = {
  async open(url) {
    simulatedDevice.report('opened', { url });
    // Other apps are not to be had here: the report says what was asked for.
    if (/^https?:/i.test(url)) globalThis.open?.(url, '_blank', 'noopener,noreferrer');
  },
  canOpen: async () => true,
  async openSettings() {
    simulatedDevice.report('opened', { url: 'app-settings:' });
  },
};
