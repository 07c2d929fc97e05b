const reais = new Intl.NumberFormat('pt-BR', { style: 'currency', currency: 'BRL' });

/** An amount in reais, as in "R$ 1.234,50", with a non-breaking space. */
export const formatCurrency = (amount: number) =>
  // Otherwise amounts just below zero would be shown as "-R$ 0,00".
  reais.format(Math.abs(amount) < 0.005 ? 0 : amount);

/** An amount for screen readers: with ordinary blanks, and a blank at the end. */
export const formatForAccessibility = (amount: number | string) =>
  `${formatCurrency(Number(amount)).replace(/[^\dR$.,-]/g, ' ')} `;

/**
 * No screen uses this yet. Turns an amount such as "1.234,50" into "1234.50". Gives 0 if the text
 * is no number.
 */
export const unMaskCurrency = (text: string) => {
  const plain = text.replace(/\./g, '').replace(/,/g, '.');
  return plain.trim() && !Number.isNaN(Number(plain)) ? plain : 0;
};
