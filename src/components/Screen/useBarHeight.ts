import { createContext, use } from 'react';
import { useInsets } from './insets';
import { useKeyboardHeight } from './useKeyboardHeight';

/** Whether a tab bar is below the content. It keeps the content clear of the system's bar. */
export const AboveTabBar = createContext(false);

/** How much of the content's end the system's bar covers. Nothing while the keyboard covers the bar. */
export function useBarHeight() {
  const { bottom } = useInsets();
  const isCovered = useKeyboardHeight() > 0;
  return use(AboveTabBar) || isCovered ? 0 : bottom;
}
