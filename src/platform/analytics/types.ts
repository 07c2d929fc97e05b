export type EventParameters = Record<string, unknown>;

/**
 * Nothing here waits for the service, and nothing fails: a report never disturbs what it reports. What
 * is `undefined` can't be a promise, which an effect would hand to React as its clean-up.
 */
export type Analytics = {
  logEvent(name: string, parameters?: EventParameters): undefined;
  logAppOpen(): undefined;
  logLogin(method: string): undefined;
  /** The class is the screen's route; views that are no route have none. */
  logScreenView(name: string, screenClass?: string): undefined;
  setUserId(id: string | null): undefined;
  setUserProperties(properties: Record<string, unknown>): undefined;
};
