import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useScreenFocus } from '@/services/navigation';
import { createSignal } from '@/services/signal';

interface PinnedView {
  height: number;
  isSheet: boolean;
  /** The navigation of the screen to which the view belongs. */
  navigation?: object;
}

/** The views at the bottom of the visible screen: buttons, a tab bar, a sheet. */
const views = new Set<PinnedView>();
const changed = createSignal();

/** The height of these views together. Messages appear above it. */
export const usePinnedHeight = () => useSyncExternalStore(changed.subscribe, measure);

/**
 * Adds the heights of a screen's buttons and of the tab bar below them. A sheet covers both, so its height
 * is not added.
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

/** Registers a view at the bottom of the screen. Give the result to the view as `onLayout`. */
export function usePinned({ isSheet = false } = {}) {
  const navigation = use(NavigationContext);
  const isInFront = useScreenFocus() ?? true;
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
