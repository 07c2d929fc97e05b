import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';
import { isSessionOver, screenChanged } from './screenChanges';

/**
 * Whether the screen of this component is in front. Sheets and dialogs are shown only then: otherwise they
 * would cover the next screen, which may say that the session has ended. Outside of screens only that one
 * hides them.
 */
export function useScreenInFront(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      if (!navigation) return screenChanged.subscribe(tell);
      const stops = [navigation.addListener('focus', tell), navigation.addListener('blur', tell)];
      return () => {
        for (const stop of stops) stop();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? !isSessionOver());
}
