import { useEffect, useRef } from 'react';

/** A reference that says whether the screen is still open, perhaps below another one. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
