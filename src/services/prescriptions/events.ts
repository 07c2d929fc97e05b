import { crashLog } from '@/platform/crash-log';
import { logEvent } from '@/services/analytics';

export { logEvent };

/** What came of sending one picture. */
export const onUpload = (parameters: Record<string, unknown>) =>
  logEvent('handleSendPrescription', { ...parameters, action: 'click' });

/** Reports a failure that the app survived. */
export const addError = (failure: unknown) =>
  crashLog.recordError(failure instanceof Error ? failure : new Error(String(failure)));
