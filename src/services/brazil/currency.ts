const reais = new Intl.NumberFormat('pt-BR', { style: 'currency', currency: 'BRL' });

/** An amount in reais, as in "R$ 1.234,50", with a non-breaking space. */
export const formatCurrency = (amount: number) =>
  // Less than half a cent below zero is nothing, not "-R$ 0,00".
  reais.format(Math.abs(amount) < 0.005 ? 0 : amount);

/** The same for a screen reader: plain blanks, and one at the end. */
export const formatForAccessibility = (amount: number | string) =>
  `${formatCurrency(Number(amount)).replace(/[^\dR$.,-]/g, ' ')} `;

/** A masked amount as plain numeric text, or 0 when it reads as no number. */
export const unMaskCurrency = (text: string) => {
  const plain = text.replace(/\./g, '').replace(/,/g, '.');
  return plain.trim() && !Number.isNaN(Number(plain)) ? plain : 0;
};
