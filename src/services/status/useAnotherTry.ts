import { useCallback } from 'react';
import { useStatus } from './SnackBarContext';

/** The action of a button that tries something again. Removes the errors of the last try first. */
export function useAnotherTry<Args extends unknown[]>(action: (...args: Args) => void) {
  const { removeErrors } = useStatus();
  return useCallback(
    (...args: Args) => {
      removeErrors();
      action(...args);
    },
    [removeErrors, action],
  );
}
