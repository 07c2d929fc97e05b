import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useFocusedBackKey } from './useFocusedBackKey';

/**
 * Android's back key does what the screen's arrow does. Where that passes over what lies below, an
 * iPhone's swipe doesn't lead there either.
 */
export function useWayBack(leave: () => void, passesOver = false) {
  const navigation = use(NavigationContext);
  useFocusedBackKey(leave);
  useEffect(() => {
    navigation?.setOptions({ gestureEnabled: !passesOver });
  }, [navigation, passesOver]);
}
