/*
 * Sends log lines and survived errors to the simulated device as "crash" reports; of an error only
 * the message is kept.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import type { CrashLog } from './types';

export const crashLog: CrashLog = {
  reportUncaught: () => undefined,
  log: (line) => simulatedDevice.report('crash', { line }),
  recordError: (error) => simulatedDevice.report('crash', { error: error.message }),
};
