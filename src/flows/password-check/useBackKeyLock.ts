import { useEffect } from 'react';
import { BackHandler, type NativeEventSubscription } from 'react-native';

/** Keeps Android's back key from closing the sheet. */
export function useBackKeyLock(isLocked: boolean) {
  useEffect(() => {
    if (!isLocked) return undefined;
    let subscription: NativeEventSubscription | undefined;
    // The last listener is called first, so this one is added after the sheet's own listener.
    const timer = setTimeout(() => {
      subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    });
    return () => {
      clearTimeout(timer);
      subscription?.remove();
    };
  }, [isLocked]);
}
