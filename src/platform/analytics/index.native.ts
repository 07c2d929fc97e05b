import {
  type Analytics as FirebaseAnalytics,
  getAnalytics,
  logAppOpen,
  logEvent,
  logLogin,
  logScreenView,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics';
import type { Analytics } from './types';

export type { EventValue } from './types';

export const analytics: Analytics = {
  logEvent: (name, parameters) =>
    report((service) => logEvent(service, withoutBlanks(name), parameters)),
  logAppOpen: () => report((service) => logAppOpen(service)),
  logLogin: (method) => report((service) => logLogin(service, { method })),
  logScreenView: (name, screenClass) =>
    report((service) =>
      logScreenView(service, {
        screen_name: name,
        ...(screenClass && { screen_class: screenClass }),
      }),
    ),
  setUserId: (id) => report((service) => setUserId(service, id)),
  setUserProperties(properties) {
    // The properties are removed one by one, because on iPhones the library can't remove several at once.
    for (const [name, value] of Object.entries(properties)) {
      report((service) => setUserProperty(service, name, value == null ? null : String(value)));
    }
  },
};

/** Sends a report. The library throws for wrong values, and its promise fails if the service refuses. */
function report(send: (service: FirebaseAnalytics) => Promise<void> | void): undefined {
  const sending = async () => send(getAnalytics());
  // A failed report is lost, but the app goes on.
  sending().catch(warnOfRefusal);
}

/** Warns developers that an event is lost because of its name or its values. */
function warnOfRefusal(error: unknown): undefined {
  // biome-ignore lint/suspicious/noConsole: for developers
  if (__DEV__) console.warn(`The analytics refused a report: ${error}`);
}

/** Replaces blanks, because the service accepts only letters, digits and underscores. */
const withoutBlanks = (name: string) => name.replace(/\s+/g, '_');
