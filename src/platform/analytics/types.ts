export type EventParameters = Record<string, unknown>;

/**
 * The methods never fail, and callers don't wait for them. They give `undefined` and not a promise, so that
 * an effect can return their result: React would take a promise for its clean-up function.
 */
export type Analytics = {
  logEvent(name: string, parameters?: EventParameters): undefined;
  logAppOpen(): undefined;
  logLogin(method: string): undefined;
  /** `screenClass` is the route of the screen. Parts of a screen have none. */
  logScreenView(name: string, screenClass?: string): undefined;
  setUserId(id: string | null): undefined;
  setUserProperties(properties: Record<string, unknown>): undefined;
};
