import { logEvent } from '@/services/analytics';

/** Logs how people use the list of stores. Callers don't wait for it, and it never fails. */
export const logAnalyticsNetwork = (event: string, parameters: Record<string, unknown>) =>
  logEvent(event, parameters);
