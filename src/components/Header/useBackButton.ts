import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/** Calls `handler` for every press of Android's back button. If it gives true, the screen stays open. */
export function useBackButton(handler: () => boolean) {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  }, [handler]);
}
