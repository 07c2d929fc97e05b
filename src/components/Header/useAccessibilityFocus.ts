import { type RefObject, useCallback, useRef } from 'react';
import { AccessibilityInfo, type Text, type View } from 'react-native';

/** A reference for a view, and a function that moves the screen reader's focus to that view. */
export function useAccessibilityFocus<Target extends View | Text = Text>(): [
  RefObject<Target | null>,
  () => void,
] {
  const view = useRef<Target>(null);
  const focus = useCallback(() => {
    // Phones draw new views after the app's current work, and can't find them before.
    setTimeout(() => {
      if (view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
    }, 0);
  }, []);
  return [view, focus];
}
