import { useCallback, useRef, useState } from 'react';
import { useLatest } from './useLatest';

/**
 * An action that runs once at a time: presses while it runs are ignored.
 * The second value tells whether it runs.
 */
export function useExclusive<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
): [run: (...args: Args) => Promise<void>, isRunning: boolean] {
  const [isRunning, setIsRunning] = useState(false);
  const isTaken = useRef(false);
  const latest = useLatest(action);

  const run = useCallback(
    async (...args: Args) => {
      if (isTaken.current) return;
      isTaken.current = true;
      setIsRunning(true);
      try {
        await latest.current(...args);
      } finally {
        isTaken.current = false;
        setIsRunning(false);
      }
    },
    [latest],
  );

  return [run, isRunning];
}
