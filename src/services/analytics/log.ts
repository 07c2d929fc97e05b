import { analytics, type EventParameters } from '@/platform/analytics';
import { crashLog } from '@/platform/crash-log';
import { onSessionReset } from '@/services/session-reset';
import { withoutSecrets } from './secrets';

/** Hands an event to the analytics service; nobody waits for it, and it never fails. */
export function logEvent(name: string, parameters?: EventParameters): undefined {
  analytics.logEvent(name, parameters && withoutSecrets(parameters));
}

export const logAppOpen = (): undefined => analytics.logAppOpen();

/** The class is the screen's route; views that are no route have none. */
export const logScreenView = (name: string, screenClass?: string): undefined =>
  analytics.logScreenView(name, screenClass);

/** A function that logs the named event with the caller's parameters. */
export const eventNamed = (name: string) => (parameters: EventParameters) =>
  logEvent(name, parameters);

type BenefitsUser = { id?: string | null } & EventParameters;

let knownUser: BenefitsUser | undefined;

/** Tells the analytics service who is signed in, until they no longer are. */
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

/** Writes a line to the crash log and reports the same text as an error that the app survived. */
export function logMessage(text: string): undefined {
  crashLog.log(text);
  crashLog.recordError(new Error(text));
}

/** Reports a failure that the app survived to the crash log. */
export const reportFailure = (failure: unknown): undefined =>
  crashLog.recordError(failure instanceof Error ? failure : new Error(String(failure)));

const logger = { logMessage };

export const useLogger = () => logger;
