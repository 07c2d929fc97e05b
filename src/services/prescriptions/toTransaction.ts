import type { CurrentSale } from '@/records/purchase';

/** A purchase in the form that the prescription service needs. */
export const toTransaction = ({ purchaseCode, sequenceCode, purchaseDate }: CurrentSale) => ({
  authorization: Number(purchaseCode),
  sequence: Number(sequenceCode),
  timestamp: purchaseDate,
});
