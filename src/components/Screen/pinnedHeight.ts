import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { createSignal } from '@/services/signal';

interface PinnedView {
  height: number;
  isSheet: boolean;
  /** Tells the screen that it belongs to. */
  navigation?: object;
}

/** What stands at the bottom of the screen in front: buttons, a tab bar, a sheet. */
const views = new Set<PinnedView>();
const changed = createSignal();

/** How much of the screen's bottom is taken, so that messages can stand above it. */
export const usePinnedHeight = () => useSyncExternalStore(changed.subscribe, measure);

/**
 * The buttons of a screen within tabs stand above the tab bar, so their heights are added. A sheet
 * covers both.
 */
function measure() {
  let sheet = 0;
  const screens = new Map<object | undefined, number>();
  for (const { height, isSheet, navigation } of views) {
    if (isSheet) sheet = Math.max(sheet, height);
    else screens.set(navigation, Math.max(height, screens.get(navigation) ?? 0));
  }
  return Math.max(
    sheet,
    [...screens.values()].reduce((sum, height) => sum + height, 0),
  );
}

/** Tells how high the view is that is given the result as `onLayout`, while its screen is in front. */
export function usePinned({ isSheet = false } = {}) {
  const navigation = use(NavigationContext);
  const isInFront = useIsInFront();
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!isInFront || !height) return;
    const view = { height, isSheet, navigation };
    views.add(view);
    changed.tell();
    return () => {
      views.delete(view);
      changed.tell();
    };
  }, [isInFront, height, isSheet, navigation]);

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
