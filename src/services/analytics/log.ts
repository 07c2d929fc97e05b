import { analytics, type EventValue } from '@/platform/analytics';
import { crashLog } from '@/platform/crash-log';
import { onSessionReset } from '@/services/session-reset';
import { withoutCardNumbers, withoutSecrets } from './secrets';

export type EventParameters = Record<string, unknown>;

/** Sends an event to the analytics service. Callers don't wait for it, and it never fails. */
export function logEvent(name: string, parameters?: EventParameters): undefined {
  analytics.logEvent(name, parameters && toEventValues(withoutSecrets(parameters)));
}

/** The service refuses longer texts. */
const LONGEST = 100;

/** Writes lists and records as JSON, because the service takes none, and leaves out what has no value. */
const toEventValues = (parameters: EventParameters): Record<string, EventValue> =>
  Object.fromEntries(
    Object.entries(parameters).flatMap(([name, value]) => {
      if (value === undefined || value === null) return [];
      return [[name, isPlain(value) ? value : JSON.stringify(value).slice(0, LONGEST)]];
    }),
  );

const isPlain = (value: unknown): value is EventValue =>
  ['string', 'number', 'boolean'].includes(typeof value);

export const logAppOpen = (): undefined => analytics.logAppOpen();

/** Logs that a screen is shown. `screenClass` is its route; parts of a screen have none. */
export const logScreenView = (name: string, screenClass?: string): undefined =>
  analytics.logScreenView(name, screenClass);

/** Creates a function that logs an event with this name. */
export const eventNamed = (name: string) => (parameters: EventParameters) =>
  logEvent(name, parameters);

type BenefitsUser = { id?: string | null } & EventParameters;

let knownUser: BenefitsUser | undefined;

/** Tells the analytics service who is signed in. The sign-out removes the name again. */
export function setBenefitsUser(user: BenefitsUser): undefined {
  knownUser = user;
  analytics.setUserId(user.id ?? null);
  analytics.setUserProperties(withoutSecrets(user));
  analytics.logLogin('sso');
}

onSessionReset(() => {
  if (!knownUser) return;
  analytics.setUserId(null);
  analytics.setUserProperties(
    Object.fromEntries(Object.keys(withoutSecrets(knownUser)).map((name) => [name, null])),
  );
  knownUser = undefined;
});

/** Writes a line to the crash log, for the next report. */
export const logLine = (text: string): undefined => crashLog.log(withoutCardNumbers(text));

/** Writes a text to the crash log, as a line and as an error that didn't end the app. */
export function logMessage(text: string): undefined {
  logLine(text);
  reportFailure(new Error(text));
}

/** Reports a failure that didn't end the app to the crash log. */
export function reportFailure(failure: unknown): undefined {
  const { message, stack } = failure instanceof Error ? failure : new Error(String(failure));
  const report = new Error(withoutCardNumbers(message));
  report.stack = stack;
  crashLog.recordError(report);
}

const logger = { logMessage };

export const useLogger = () => logger;
