import { type RefObject, useCallback, useRef } from 'react';
import type { Text, View } from 'react-native';

/** The version for browsers, where a view is an element of the page. */
export function useAccessibilityFocus<Target extends View | Text = Text>(): [
  RefObject<Target | null>,
  () => void,
] {
  const view = useRef<Target>(null);
  const focus = useCallback(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    element.tabIndex = -1;
    element.style.outline = 'none';
    // Scrolling to the element would stop a carousel between two pages.
    element.focus({ preventScroll: true });
  }, []);
  return [view, focus];
}
