/** A number in at least two characters; longer ones come back unchanged. */
export const numberWithZeroLeft = (value?: number | string | null) => {
  if (!value) return '0';
  return String(value).length === 1 ? `0${value}` : value;
};

const CARD_GROUPS = [4, 8, 12, 16];
const CARD_DIGITS = 17;

/** A card number as "9999 9999 9999 9999 9". */
export const maskCard = (cardNumber?: number | string | null) => {
  if (!cardNumber) return '';
  const digits = String(cardNumber).replace(/\D/g, '').slice(0, CARD_DIGITS);
  return [...digits]
    .map((digit, index) => (CARD_GROUPS.includes(index) ? ` ${digit}` : digit))
    .join('');
};

export const clearWhiteSpaces = (text?: string | null) => (text ?? '').replace(/\s+/g, ' ').trim();

export const getAlphanumericOnly = (text?: string | null) =>
  (text ?? '').replace(/[^A-Za-z0-9]/g, '');
