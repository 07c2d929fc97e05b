import { useCallback, useState, useSyncExternalStore } from 'react';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';
import { isLocked, onLocksChanged, takeLock } from './locks';

interface ExclusiveOptions {
  /**
   * The name of a lock that stays taken when the screen is left, until the action ends. Use one for
   * changes that must not be sent twice, with the id of what is changed: `invoice-${purchaseId}`.
   */
  lock?: string;
  /** For actions that start by themselves: leaves the messages that the user is reading. */
  keepsErrors?: boolean;
}

/**
 * An action that can't run twice at the same time: further calls are ignored until it ends. The second
 * value says whether it is running. Old errors are removed when the action starts, so that they don't
 * stand above its success.
 */
export function useExclusive<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
  { lock, keepsErrors = false }: ExclusiveOptions = {},
): [run: (...args: Args) => Promise<void>, isRunning: boolean] {
  const [ownLock] = useState(() => ({}));
  const usedLock = lock ?? ownLock;
  const isRunning = useSyncExternalStore(onLocksChanged, () => isLocked(usedLock));
  const { removeErrors } = useStatus();
  const latest = useLatest(action);

  const run = useCallback(
    async (...args: Args) => {
      const open = takeLock(usedLock);
      if (!open) return;
      if (!keepsErrors) removeErrors();
      try {
        await latest.current(...args);
      } finally {
        open();
      }
    },
    [usedLock, keepsErrors, removeErrors, latest],
  );

  return [run, isRunning];
}
