import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useLatest } from './useLatest';

/** Runs when the person comes back to the app, which may have waited for hours. */
export function useReturnToApp(action: () => void) {
  const latest = useLatest(action);
  useEffect(() => {
    let wasAway = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && wasAway) latest.current();
      // A permission dialog makes the app inactive, which is not being away.
      if (state !== 'inactive') wasAway = state === 'background';
    });
    return () => subscription.remove();
  }, [latest]);
}
