export type SessionRecorder = {
  start(projectKey: string, onSessionStarted: () => void): void;
  /** Address of the session that is being recorded; null when there is none. */
  getSessionUrl(): Promise<string | null>;
  setTag(name: string, value: string): Promise<void>;
  /** Neither of the two ever fails. */
  pause(): Promise<void>;
  resume(): Promise<void>;
};
