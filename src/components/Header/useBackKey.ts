import { NavigationContext } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { useLatest } from '@/services/timing';
import { useBackButton } from './useBackButton';

/**
 * Android's back key while the screen lies in the stack, other screens of it above included. The
 * handler stays the same: one that registers anew would go before those of the screens above.
 */
export function useBackKey(press: () => void) {
  const stack = use(NavigationContext)?.getParent();
  const latest = useLatest(() => {
    // Another stack lies above.
    if (stack && !stack.isFocused()) return false;
    press();
    return true;
  });
  useBackButton(useCallback(() => latest.current(), [latest]));
}
