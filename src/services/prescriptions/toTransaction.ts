import type { CurrentSale } from '@/records/purchase';

/** A purchase as the service of the prescriptions knows it. */
export const toTransaction = ({ purchaseCode, sequenceCode, purchaseDate }: CurrentSale) => ({
  authorization: Number(purchaseCode),
  sequence: Number(sequenceCode),
  timestamp: purchaseDate,
});
