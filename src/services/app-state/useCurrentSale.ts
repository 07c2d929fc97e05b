import { useAppState } from './AppState';

/** The purchase that a prescription, an invoice or an incentive is being sent for. */
export function useCurrentSale() {
  const { currentSale, saveCurrentSale } = useAppState();
  return { currentSale, saveCurrentSale };
}
