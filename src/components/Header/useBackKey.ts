import { NavigationContext } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { useLatest } from '@/services/timing';
import { useBackButton } from './useBackButton';

/**
 * Handles Android's back key while the screen is open, even below other screens of its stack. The handler
 * is registered only once: a newer registration would be called before those of the screens above.
 */
export function useBackKey(press: () => void) {
  const stack = use(NavigationContext)?.getParent();
  const latest = useLatest(() => {
    // Another stack is open above this one.
    if (stack && !stack.isFocused()) return false;
    press();
    return true;
  });
  useBackButton(useCallback(() => latest.current(), [latest]));
}
