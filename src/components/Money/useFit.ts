import { useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';

/** Makes an amount smaller if it is too wide, since a cut amount would be wrong. Phones do it themselves. */
export function useFit() {
  const view = useRef<Text>(null);
  useLayoutEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    const shrink = () => {
      element.style.fontSize = '';
      const size = Number.parseFloat(getComputedStyle(element).fontSize);
      const ratio = element.clientWidth / element.scrollWidth;
      if (ratio < 1) element.style.fontSize = `${Math.floor(size * ratio)}px`;
    };
    const observer = new ResizeObserver(shrink);
    observer.observe(element.parentElement ?? element);
    shrink();
    return () => observer.disconnect();
  });
  return view;
}
