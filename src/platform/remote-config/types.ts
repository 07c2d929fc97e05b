export type RemoteConfig = {
  /** Sets the values to use until others are fetched. Values that are no texts are stored as JSON. */
  setDefaults(defaults: Record<string, unknown>): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** Within this time after a fetch, another one doesn't ask the server. */
  setMinimumFetchInterval(milliseconds: number): Promise<void>;
  /** The current value, or an empty text if there is none. */
  getText(key: string): string;
};
