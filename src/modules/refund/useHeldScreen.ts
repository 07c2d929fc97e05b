import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect } from 'react';
import { useBackButton } from '@/components/Header';

/** Neither a swipe nor Android's back key leaves the screen. */
export function useHeldScreen(isHeld: boolean) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    navigation?.setOptions({ gestureEnabled: !isHeld });
  }, [navigation, isHeld]);
  useBackButton(useCallback(() => isHeld, [isHeld]));
}
