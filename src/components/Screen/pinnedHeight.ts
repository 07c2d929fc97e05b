import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { createSignal } from '@/services/signal';

/** The heights of what stands at the bottom of the screen in front: buttons, a sheet. */
const heights = new Map<object, number>();
const changed = createSignal();

/** How much of the screen's bottom is taken, so that messages can stand above it. */
export const usePinnedHeight = () =>
  useSyncExternalStore(changed.subscribe, () => Math.max(0, ...heights.values()));

/** Tells how high the view is that is given the result as `onLayout`, while its screen is in front. */
export function usePinned() {
  const isInFront = useIsInFront();
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!isInFront || !height) return;
    const view = {};
    heights.set(view, height);
    changed.tell();
    return () => {
      heights.delete(view);
      changed.tell();
    };
  }, [isInFront, height]);

  return useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    setHeight(nativeEvent.layout.height);
  }, []);
}

/** Always, where there is no navigation. */
function useIsInFront() {
  const navigation = use(NavigationContext);
  const follow = useCallback(
    (listener: () => void) => {
      const stops = [
        navigation?.addListener('focus', listener),
        navigation?.addListener('blur', listener),
      ];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
}
