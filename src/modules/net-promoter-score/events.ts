import { type EventParameters, logEvent } from '@/services/analytics';

export const handleGetNps = (parameters: EventParameters) =>
  logEvent('handleGetNps', { ...parameters, action: 'loading_nps' });

export const handleSetNps = (parameters: EventParameters) =>
  logEvent('handleSetNps', { ...parameters, action: 'sended_nps' });

/** How both events tell the time. */
export const endedNow = () => `Request ended at ${new Date().toLocaleString()}`;
