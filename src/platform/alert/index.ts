/*
 * Notes the alert in the simulated device, then shows the browser's own, which blocks until
 * closed.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import type { ShowAlert } from './types';

export const showAlert: ShowAlert = async (title, message) => {
  simulatedDevice.report('alert', { title, message });
  globalThis.alert?.([title, message].filter(Boolean).join('\n\n'));
};
