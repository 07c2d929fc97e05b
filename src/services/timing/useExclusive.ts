import { useCallback, useRef, useState } from 'react';
import { useLatest } from './useLatest';

/**
 * An action that can't run twice at the same time: further calls are ignored until it ends. The second
 * value says whether it is running.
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
