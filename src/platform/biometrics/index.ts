/*
 * Answers from the simulated device's state, read anew at each call: 'none' means unavailable,
 * 'pass' confirms.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import type { Biometrics } from './types';

export const biometrics: Biometrics = {
  isAvailable: async () => (await simulatedDevice.getState()).biometrics !== 'none',
  confirm: async () => (await simulatedDevice.getState()).biometrics === 'pass',
};
