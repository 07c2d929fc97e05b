// Helpers for tests that try many orders of failures.

/** Gives the same numbers from 0 to 1 for the same seed. */
export function numbersFrom(seed: number) {
  let state = seed * 7919;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

/** Lets time pass until the work has ended. The test needs Jest's timers. */
export async function inTime<Result>(work: Promise<Result>) {
  let isOver = false;
  const end = () => {
    isOver = true;
  };
  work.then(end, end);
  while (!isOver) await jest.advanceTimersByTimeAsync(100);
  return work;
}
