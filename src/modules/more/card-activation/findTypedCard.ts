import type { WalletCard } from '@/records/card';

/** The card that carries the typed number, of which the wallet knows the first six and last four digits. */
export function findTypedCard(cards: readonly WalletCard[] | undefined, cardNumber: string) {
  const masked = `${cardNumber.slice(0, 6)}******${cardNumber.slice(-4)}`;
  return cards?.find(({ maskedPan }) => maskedPan === masked);
}
