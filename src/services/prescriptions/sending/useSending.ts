import { useSyncExternalStore } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { isSamePurchase } from '../lists';
import { sending } from './sending';

/** The shipment that is being sent now, whichever screen has started it. */
export const useSending = () => useSyncExternalStore(sending.subscribe, sending.current);

/** Whether prescriptions of this purchase, or those without a purchase, are being sent now. */
export function useIsOnItsWay(sale: CurrentSale | null | undefined) {
  const running = useSending();
  return running !== null && isSamePurchase(running.sale, sale);
}
