import { type PropsWithChildren, useEffect } from 'react';
import { areTapsHeld } from './taps';

/** Ignores the second of two quick taps, which would press a button that the user has not read yet. */
export const TapGuard = ({ children }: PropsWithChildren) => {
  useEffect(() => {
    const look = (event: MouseEvent) => {
      // Clicks by the keyboard and by screen readers count as none. They press what was chosen before.
      const isTap = event.detail > 0;
      if (!isTap || !areTapsHeld()) return;
      event.preventDefault();
      event.stopPropagation();
    };
    document.addEventListener('click', look, true);
    return () => document.removeEventListener('click', look, true);
  }, []);
  return children;
};
