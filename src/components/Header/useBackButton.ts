import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/** Hands every press of Android's back button to `handler`; true keeps the user on the screen. */
export function useBackButton(handler: () => boolean) {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  }, [handler]);
}
