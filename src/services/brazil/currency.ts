const reais = new Intl.NumberFormat('pt-BR', { style: 'currency', currency: 'BRL' });

/**
 * An amount in reais, as in "R$ 1.234,50", with a non-breaking space. Services also send amounts as texts,
 * such as "12,50". If a text is no amount, the result is empty.
 */
export function formatCurrency(amount: number | string) {
  const value = typeof amount === 'string' ? readAmount(amount) : amount;
  if (Number.isNaN(value)) return '';
  // Otherwise amounts just below zero would be shown as "-R$ 0,00".
  return reais.format(Math.abs(value) < 0.005 ? 0 : value);
}

/** An amount for screen readers: with ordinary blanks, and a blank at the end. */
export const formatForAccessibility = (amount: number | string) =>
  `${formatCurrency(amount).replace(/[^\dR$.,-]/g, ' ')} `;

/** Reads "1234.50" and "1.234,50". Gives NaN for other texts. */
const readAmount = (text: string) => {
  const plain = text.includes(',') ? text.replaceAll('.', '').replace(',', '.') : text;
  return plain.trim() ? Number(plain) : Number.NaN;
};

/**
 * No screen uses this yet. Turns an amount such as "1.234,50" into "1234.50". Gives 0 if the text
 * is no number.
 */
export const unMaskCurrency = (text: string) => {
  const plain = text.replace(/\./g, '').replace(/,/g, '.');
  return plain.trim() && !Number.isNaN(Number(plain)) ? plain : 0;
};
