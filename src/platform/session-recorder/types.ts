export type SessionRecorder = {
  /** Starts a new recording and ends an earlier one. */
  start(projectKey: string, onSessionStarted: () => void): void;
  setTag(name: string, value: string): Promise<void>;
  /** `pause` and `resume` never fail. */
  pause(): Promise<void>;
  resume(): Promise<void>;
};
