/** The methods never throw, and callers don't wait for them. */
export type CrashLog = {
  /** Lets the errors that nothing catches be reported from now on. */
  reportUncaught(): undefined;
  /** Adds a line to the next report. */
  log(line: string): undefined;
  /** Reports an error that the app survived. */
  recordError(error: Error): undefined;
};
