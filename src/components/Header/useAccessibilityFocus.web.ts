import { type RefObject, useCallback, useRef } from 'react';
import type { Text } from 'react-native';

/** The same for a browser, where a view is an element of the page. */
export function useAccessibilityFocus(): [RefObject<Text | null>, () => void] {
  const view = useRef<Text>(null);
  const focus = useCallback(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus();
  }, []);
  return [view, focus];
}
