import { useCallback, useRef } from 'react';
import type { ParsedProduct } from '@/records/product';
import { createSignal, useSignal } from '@/services/signal';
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

type Id = ParsedProduct['id'];

const removed = createSignal<Id>();

/** Tells the search that lies below the favourites. */
export const tellRemoved = removed.tell;

/** Learns which products were taken out of the favourites on their own screen. */
export const useRemovedFavourites = (onRemoved: (id: Id) => void) => useSignal(removed, onRemoved);
