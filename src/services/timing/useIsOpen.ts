import { useEffect, useRef } from 'react';

/** Whether the screen still lies in its stack, be it under another one: for what ends later. */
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
