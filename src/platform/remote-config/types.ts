export type RemoteConfig = {
  /** What is not a text is kept as its JSON text. */
  setDefaults(defaults: Record<string, unknown>): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** A fetch asks the server only when the last one is older than this. */
  setMinimumFetchInterval(milliseconds: number): Promise<void>;
  /** The value in force; an empty text when there is none. */
  getText(key: string): string;
};
