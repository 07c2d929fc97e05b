import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useLatest } from './useLatest';

/** Calls the action when the user returns to the app. */
export function useReturnToApp(action: () => void) {
  const latest = useLatest(action);
  useEffect(() => {
    let wasAway = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && wasAway) latest.current();
      // "inactive" doesn't count: a dialog of the system, such as one for a permission, causes it, too.
      if (state !== 'inactive') wasAway = state === 'background';
    });
    return () => subscription.remove();
  }, [latest]);
}
