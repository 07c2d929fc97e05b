import { getCrashlytics, log, recordError } from '@react-native-firebase/crashlytics';
import type { CrashLog } from './types';

export const crashLog: CrashLog = {
  // The first call of `getCrashlytics` installs the handler for these errors.
  reportUncaught: () => quietly(() => getCrashlytics()),
  log: (line) => quietly(() => log(getCrashlytics(), line)),
  recordError: (error) => quietly(() => recordError(getCrashlytics(), error)),
};

function quietly(report: () => void): undefined {
  try {
    report();
  } catch {
    // If the crash service is missing, the report is lost, but the app goes on.
  }
}
