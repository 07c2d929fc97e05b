import { useCallback } from 'react';
import type { ParsedProduct } from '@/records/product';
import { createSignal, useSignal } from '@/services/signal';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';

/** The products whose hearts are being changed, on any screen. */
const running = new Set<string>();

/**
 * Changes a product's heart. A second press is ignored until the first is done, because it would undo it.
 * The hearts of other products can be pressed meanwhile.
 */
export function useHeart(toggle: (productId: string) => Promise<void>) {
  const { removeErrors } = useStatus();
  const latest = useLatest(toggle);
  return useCallback(
    async (productId: string) => {
      if (running.has(productId)) return;
      running.add(productId);
      removeErrors();
      await latest.current(productId).finally(() => running.delete(productId));
    },
    [removeErrors, latest],
  );
}

type Heart = { readonly id: ParsedProduct['id']; readonly isFavourite: boolean };

const changed = createSignal<Heart>();

/** Tells all open lists what the service has answered about a product's heart. */
export const tellHeart = changed.tell;

/** Calls `onChange` for each heart that the service has changed. */
export const useChangedHearts = (onChange: (heart: Heart) => void) => useSignal(changed, onChange);
