import {
  type Analytics as FirebaseAnalytics,
  getAnalytics,
  logAppOpen,
  logEvent,
  logLogin,
  logScreenView,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import type { Analytics } from './types';

export type { EventParameters } from './types';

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
  setUserProperties: (properties) =>
    report((service) => setUserProperties(service, toTexts(properties))),
};

/** The library throws at once for what it doesn't accept, and later for what the service refuses. */
function report(send: (service: FirebaseAnalytics) => Promise<void> | void): undefined {
  const sending = async () => send(getAnalytics());
  // A failed report is lost, and nothing else.
  sending().catch(warnOfRefusal);
}

/** An event whose name or values aren't taken never arrives: whoever writes it is told. */
function warnOfRefusal(error: unknown): undefined {
  // biome-ignore lint/suspicious/noConsole: for developers
  if (__DEV__) console.warn(`The analytics refused a report: ${error}`);
}

/** The service takes letters, digits and underscores alone. */
const withoutBlanks = (name: string) => name.replace(/\s+/g, '_');

function toTexts(properties: Record<string, unknown>): Record<string, string | null> {
  return Object.fromEntries(
    Object.entries(properties).map(([name, value]) => [name, value == null ? null : String(value)]),
  );
}
