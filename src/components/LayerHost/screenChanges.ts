import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { holdTaps } from './taps';

/** The route whose tab the user has pressed last. */
let pressedTab: string | undefined;

/**
 * For the `screenListeners` of navigators with a tab bar. The bar stays where it is when the user presses
 * a tab, so the next press may follow at once.
 */
export const tabListeners = ({ route }: { route: { key: string } }) => ({
  tabPress: () => {
    pressedTab = route.key;
  },
});

/** Holds taps when another screen comes to the front. */
export function useScreenChanges(): void {
  const container = use(NavigationContainerRefContext);
  const shown = useRef(container?.getCurrentRoute()?.key);
  useEffect(() => {
    return container?.addListener('state', () => {
      const key = container.getCurrentRoute()?.key;
      if (key === shown.current) return;
      if (key !== pressedTab) holdTaps();
      shown.current = key;
      pressedTab = undefined;
    });
  }, [container]);
}
