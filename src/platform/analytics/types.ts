/** The service takes only texts and numbers; true counts as 1. */
export type EventValue = string | number | boolean;

/**
 * The methods never fail, and callers don't wait for them. They give `undefined` and not a promise, so that
 * an effect can return their result: React would take a promise for its clean-up function.
 */
export type Analytics = {
  logEvent(name: string, parameters?: Record<string, EventValue>): undefined;
  logAppOpen(): undefined;
  logLogin(method: string): undefined;
  /** `screenClass` is the route of the screen. Parts of a screen have none. */
  logScreenView(name: string, screenClass?: string): undefined;
  setUserId(id: string | null): undefined;
  setUserProperties(properties: Record<string, unknown>): undefined;
};
