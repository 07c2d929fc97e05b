/** Nothing here fails, and nobody waits for it. */
export type CrashLog = {
  /** A line that goes along with the next report. */
  log(line: string): undefined;
  /** Reports an error that the app survived. */
  recordError(error: Error): undefined;
};
