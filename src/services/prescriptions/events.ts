import { logEvent } from '@/services/analytics';

/** The result of sending one picture. */
export const onUpload = (parameters: Record<string, unknown>) =>
  logEvent('handleSendPrescription', { ...parameters, action: 'click' });
