import { useEffect } from 'react';
import { BackHandler, type NativeEventSubscription } from 'react-native';

/** Takes Android's back key from the sheet, which it would close otherwise. */
export function useBackKeyLock(isLocked: boolean) {
  useEffect(() => {
    if (!isLocked) return undefined;
    let subscription: NativeEventSubscription | undefined;
    // Who listens last is asked first: the sheet listens as soon as it is there.
    const timer = setTimeout(() => {
      subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    });
    return () => {
      clearTimeout(timer);
      subscription?.remove();
    };
  }, [isLocked]);
}
