/*
 * Turns analytics calls into reports to the simulated device. App openings, logins and screen
 * views pass through `logEvent` under fixed event names, while the user's id and properties have
 * report kinds of their own.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import type { Analytics } from './types';

export type { EventValue } from './types';

export const analytics: Analytics = {
  logEvent: (name, parameters = {}) => simulatedDevice.report('event', { name, parameters }),
  logAppOpen: () => analytics.logEvent('app_open'),
  logLogin: (method) => analytics.logEvent('login', { method }),
  logScreenView: (name, screenClass) =>
    analytics.logEvent('screen_view', {
      screen_name: name,
      ...(screenClass && { screen_class: screenClass }),
    }),
  setUserId: (id) => simulatedDevice.report('user-id', { userId: id }),
  setUserProperties: (properties) => simulatedDevice.report('user-properties', { properties }),
};
