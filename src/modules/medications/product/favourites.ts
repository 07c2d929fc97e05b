import { useCallback, useRef } from 'react';
import type { ParsedProduct } from '@/records/product';
import { createSignal, useSignal } from '@/services/signal';
import { useLatest } from '@/services/timing';

/**
 * Changes a product's heart. A second press is ignored until the first is done, because it would undo it.
 * The hearts of other products can be pressed meanwhile.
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

/** Tells the search screen, which may be open below the favourites, that a favourite was removed. */
export const tellRemoved = removed.tell;

/** Calls `onRemoved` for each product that is removed on the favourites' screen. */
export const useRemovedFavourites = (onRemoved: (id: Id) => void) => useSignal(removed, onRemoved);
