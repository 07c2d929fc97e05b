import {
  NavigationContainerRefContext,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { use, useEffect } from 'react';
import { createSignal } from '@/services/signal';
import { holdTaps } from './taps';

/** The screen that people see. */
let front: { key?: string; name: string } | undefined;

/** Told when another screen comes to the front. */
export const screenChanged = createSignal();

/** Whether people see the screen that says that the session has ended. */
export const isSessionOver = () => front?.name === 'tokenExpired';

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

/** Notes which screen is in front, and holds taps when it changes. */
export function useScreenChanges(): void {
  const container = use(NavigationContainerRefContext);
  useEffect(() => {
    front = undefined;
    return container?.addListener('state', () => {
      const routes = routesInFront(container.getRootState());
      // The first screen comes after no tap. A stack tells of its first screen later than of itself.
      const isKnown = !front || routes.some(({ key }) => key === front?.key);
      front = routes.at(-1);
      if (!isKnown && front?.key !== pressedTab) holdTaps();
      pressedTab = undefined;
      screenChanged.tell();
    });
  }, [container]);
}

type State = NavigationState | PartialState<NavigationState>;

/** The route in front of each navigator, from the root to the screen that people see. */
function routesInFront(state: State | undefined): { key?: string; name: string }[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route, ...routesInFront(route.state)] : [];
}
