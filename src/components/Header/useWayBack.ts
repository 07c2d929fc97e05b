import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useFocusedBackKey } from './useFocusedBackKey';

/**
 * Lets Android's back key do the same as the screen's arrow. Set `passesOver` if the arrow skips the
 * screen below: then iPhones can't swipe back to it either.
 */
export function useWayBack(leave: () => void, passesOver = false) {
  const navigation = use(NavigationContext);
  useFocusedBackKey(leave);
  useEffect(() => {
    navigation?.setOptions({ gestureEnabled: !passesOver });
  }, [navigation, passesOver]);
}
