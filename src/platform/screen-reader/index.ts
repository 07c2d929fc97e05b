import { simulatedDevice } from '@/platform/simulated-device';
import type { IsScreenReaderEnabled } from './types';

/** Browsers don't tell, so the simulated phone does. */
export const isScreenReaderEnabled: IsScreenReaderEnabled = async () =>
  (await simulatedDevice.getState()).screenReader;
