/** The methods never throw, and callers don't wait for them. */
export type CrashLog = {
  /** Adds a line to the next report. */
  log(line: string): undefined;
  /** Reports an error that the app survived. */
  recordError(error: Error): undefined;
};
