import { useCallback, useEffect, useState } from 'react';
import { useLatest } from '@/services/timing';
import { useNavigation } from './useNavigation';

/**
 * For buttons that need data which may still be loading. Gives a function that runs the action as soon as
 * `isReady` is true, unless the user has left the screen by then. The second value says whether it waits.
 */
export function useWhenReady(
  isReady: boolean,
  action: () => void,
): [run: () => void, isWaiting: boolean] {
  const [isWaiting, setIsWaiting] = useState(false);
  const { isFocused } = useNavigation();
  const latest = useLatest(action);

  useEffect(() => {
    if (!isWaiting || !isReady) return;
    setIsWaiting(false);
    if (isFocused()) latest.current();
  }, [isWaiting, isReady, isFocused, latest]);

  return [useCallback(() => setIsWaiting(true), []), isWaiting];
}
