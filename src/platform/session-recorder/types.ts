export type SessionRecorder = {
  /** Begins a new recording, also after an earlier one. */
  start(projectKey: string, onSessionStarted: () => void): void;
  setTag(name: string, value: string): Promise<void>;
  /** Neither of the two ever fails. */
  pause(): Promise<void>;
  resume(): Promise<void>;
};
