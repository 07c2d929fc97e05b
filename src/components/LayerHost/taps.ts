/** After a change people need this many milliseconds to see what is in front of them. */
const GLANCE = 400;

let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Call it when people see new buttons in the place of others. For a moment `TapGuard` then ignores another
 * tap, because it was meant for what was there before.
 */
export function holdTaps(): void {
  clearTimeout(timer);
  timer = setTimeout(() => {
    timer = undefined;
  }, GLANCE);
}

export const areTapsHeld = (): boolean => timer !== undefined;
