import { simulatedDevice } from '@/platform/simulated-device';
import type { IsScreenReaderEnabled } from './types';

/** Browsers don't say whether a screen reader runs, so the simulated phone decides it. */
export const isScreenReaderEnabled: IsScreenReaderEnabled = async () =>
  (await simulatedDevice.getState()).screenReader;
