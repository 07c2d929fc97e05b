/*
 * Shows no messages itself and only reports the wanted setting to the simulated device.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import type { InAppMessages } from './types';

export const inAppMessages: InAppMessages = {
  async setSuppressed(suppressed) {
    simulatedDevice.report('in-app-messages', { suppressed });
  },
};
