import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect } from 'react';
import { useBackButton } from '@/components/Header';

/** While `isHeld` is true, the user can't leave the screen by a swipe or Android's back key. */
export function useHeldScreen(isHeld: boolean) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    navigation?.setOptions({ gestureEnabled: !isHeld });
  }, [navigation, isHeld]);
  useBackButton(
    useCallback(() => isHeld && (navigation?.isFocused() ?? true), [isHeld, navigation]),
  );
}
