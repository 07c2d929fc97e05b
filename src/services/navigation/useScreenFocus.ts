import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the screen of this component is in front. Undefined outside of screens. */
export function useScreenFocus(): boolean | undefined {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const stops = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused());
}
