/** A number in at least two characters; longer ones come back unchanged. */
export const numberWithZeroLeft = (value?: number | string | null) => {
  if (!value) return '0';
  return String(value).length === 1 ? `0${value}` : value;
};

/** The digits of a text in the places of a pattern such as "99/99/9999", as far as they go. */
export const maskDigits = (text: string, pattern: string) => {
  const digits = text.replace(/\D/g, '');
  let masked = '';
  let place = 0;
  for (const sign of pattern) {
    if (place === digits.length) break;
    masked += sign === '9' ? digits[place++] : sign;
  }
  return masked;
};

/** A card number as "9999 9999 9999 9999 9". */
export const maskCard = (cardNumber?: number | string | null) =>
  cardNumber ? maskDigits(String(cardNumber), '9999 9999 9999 9999 9') : '';

export const clearWhiteSpaces = (text?: string | null) => (text ?? '').replace(/\s+/g, ' ').trim();

export const getAlphanumericOnly = (text?: string | null) =>
  (text ?? '').replace(/[^A-Za-z0-9]/g, '');
