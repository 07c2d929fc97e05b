/** Turns a time into milliseconds. "10:00" means ten minutes, "01:00:00" means an hour. */
export const toMilliseconds = (time: number | string): number =>
  typeof time === 'number'
    ? time
    : time.split(':').reduce((sum, part) => sum * 60 + Number(part), 0) * 1000;

/**
 * How long a person looks at the screen before each press, in milliseconds. Meanwhile screens and sheets
 * finish opening or closing.
 */
export const GLANCE = 450;

/**
 * A test gives up after this much of the app's time, in milliseconds, since nothing in the app takes that
 * long. The time passes quickly, but no faster than real time while the app waits for an answer.
 */
export const PATIENCE = 180_000;

/**
 * A test waits at least this many milliseconds of real time, because some work ignores the app's clock:
 * animations, cameras, reading a file on a busy machine.
 */
export const LEAST_PATIENCE = 10_000;
