import { logEvent } from '@/services/analytics';

/** Tells how the stores with the best prices are used; nobody waits for it, nor learns that it failed. */
export const logAnalyticsNetwork = (event: string, parameters: Record<string, unknown>) =>
  logEvent(event, parameters);
