interface Debounced<Args extends unknown[]> {
  (...args: Args): void;
  /** Cancels a call that is still waiting. */
  cancel(): void;
}

/**
 * Calls `run` with the newest arguments when there was no other call for `wait` milliseconds. If the
 * calls go on, it runs after `maxWait` milliseconds at the latest.
 */
export function debounce<Args extends unknown[]>(
  run: (...args: Args) => void,
  wait: number,
  maxWait = Number.POSITIVE_INFINITY,
): Debounced<Args> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let deadline: number | undefined;

  const cancel = () => {
    clearTimeout(timer);
    deadline = undefined;
  };
  const call = (...args: Args) => {
    const now = Date.now();
    deadline ??= now + maxWait;
    clearTimeout(timer);
    timer = setTimeout(
      () => {
        deadline = undefined;
        run(...args);
      },
      Math.max(0, Math.min(wait, deadline - now)),
    );
  };
  return Object.assign(call, { cancel });
}
