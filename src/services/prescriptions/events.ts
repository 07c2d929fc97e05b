import { logEvent } from '@/services/analytics';

/** What came of sending one picture. */
export const onUpload = (parameters: Record<string, unknown>) =>
  logEvent('handleSendPrescription', { ...parameters, action: 'click' });
