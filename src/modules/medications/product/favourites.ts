import { useCallback, useEffect, useRef } from 'react';
import type { ParsedProduct } from '@/records/product';
import { useLatest } from '@/services/timing';

/**
 * Turns a product's heart over once at a time: a second press would undo the first. Other products'
 * hearts needn't wait for it.
 */
export function useHeart(toggle: (productId: string) => Promise<void>) {
  const running = useRef(new Set<string>());
  const latest = useLatest(toggle);
  return useCallback(
    async (productId: string) => {
      if (running.current.has(productId)) return;
      running.current.add(productId);
      await latest.current(productId).finally(() => running.current.delete(productId));
    },
    [latest],
  );
}

type Removed = (id: ParsedProduct['id']) => void;

const listeners = new Set<Removed>();

/** Tells the search that lies below the favourites. */
export const tellRemoved: Removed = (id) => {
  for (const listener of listeners) listener(id);
};

/** Learns which products were taken out of the favourites on their own screen. */
export function useRemovedFavourites(onRemoved: Removed) {
  const latest = useLatest(onRemoved);
  useEffect(() => {
    const listener: Removed = (id) => latest.current(id);
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }, [latest]);
}
