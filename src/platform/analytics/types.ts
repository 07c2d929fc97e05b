export type EventParameters = Record<string, unknown>;

/** Nothing here waits for the service, and nothing fails: a report never disturbs what it reports. */
export type Analytics = {
  logEvent(name: string, parameters?: EventParameters): void;
  logAppOpen(): void;
  logLogin(method: string): void;
  /** The class is the screen's route where it isn't the name. */
  logScreenView(name: string, screenClass?: string): void;
  setUserId(id: string | null): void;
  setUserProperties(properties: Record<string, unknown>): void;
};
