import type { WalletCard } from '@/records/card';

/** Finds the card with the typed number. The wallet's data have only its first six and last four digits. */
export function findTypedCard(cards: readonly WalletCard[] | undefined, cardNumber: string) {
  const masked = `${cardNumber.slice(0, 6)}******${cardNumber.slice(-4)}`;
  return cards?.find(({ maskedPan }) => maskedPan === masked);
}
