import { type EventParameters, logEvent } from '@/services/analytics';

export const handleGetNps = (parameters: EventParameters) =>
  logEvent('handleGetNps', { ...parameters, action: 'loading_nps' });

export const handleSetNps = (parameters: EventParameters) =>
  logEvent('handleSetNps', { ...parameters, action: 'sended_nps' });

/** The text with the current time that both events contain. */
export const endedNow = () => `Request ended at ${new Date().toLocaleString()}`;
