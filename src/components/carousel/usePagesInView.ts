import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useLatest } from '@/services/timing';

type Strip = {
  count: number;
  /** `width` is that of a page, `step` the distance from one page's start to the next one's. */
  width: number;
  step: number;
  /** The space before the first page. */
  inset?: number;
};

/**
 * Watches which pages of a horizontal strip are completely visible. When that changes, it calls
 * `onChange` with the pages that have appeared and those that have gone.
 */
export function usePagesInView(strip: Strip, onChange: (came: number[], left: number[]) => void) {
  const latest = useLatest({ strip, onChange });
  const offset = useRef(0);
  const frame = useRef(0);
  const shown = useRef<number[]>([]);

  const look = () => {
    const { strip, onChange } = latest.current;
    const before = shown.current;
    const now = pagesInView(strip, offset.current, frame.current);
    shown.current = now;
    const came = now.filter((page) => !before.includes(page));
    const left = before.filter((page) => !now.includes(page));
    if (came.length > 0 || left.length > 0) onChange(came, left);
  };

  return {
    scrollEventThrottle: 32,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.x;
      look();
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      frame.current = nativeEvent.layout.width;
      look();
    },
  };
}

/** Scrolling may stop up to one point beside the page, because phones round the offset. */
const ROUNDING = 1;

export const pagesInView = (
  { count, width, step, inset = 0 }: Strip,
  offset: number,
  frame: number,
): number[] =>
  Array.from({ length: count }, (_, page) => page).filter((page) => {
    const start = inset + page * step - offset;
    return start >= -ROUNDING && start + width <= frame + ROUNDING;
  });
