import { isValidEmail } from './checks';

/** Writes a number with at least two digits: 7 becomes "07". */
export const numberWithZeroLeft = (value?: number | string | null) => {
  if (!value) return '0';
  return String(value).length === 1 ? `0${value}` : value;
};

export const digitsOf = (text?: string | null) => text?.replace(/\D/g, '') ?? '';

/** Puts the digits of a text into a pattern such as "99/99/9999". Ends after the last digit. */
export const maskDigits = (text: string, pattern: string) => {
  const digits = digitsOf(text);
  let masked = '';
  let place = 0;
  for (const sign of pattern) {
    if (place === digits.length) break;
    masked += sign === '9' ? digits[place++] : sign;
  }
  return masked;
};

/** Writes a card number as "9999 9999 9999 9999 9". */
export const maskCard = (cardNumber?: number | string | null) =>
  cardNumber ? maskDigits(String(cardNumber), '9999 9999 9999 9999 9') : '';

/** The ending under which a file is stored. Files that are neither PDF nor PNG count as JPEG. */
export const extensionOf = (path: string) =>
  path.match(/\.(pdf|png)(\?|$)/i)?.[1]?.toLowerCase() ?? 'jpeg';

export const clearWhiteSpaces = (text?: string | null) => (text ?? '').replace(/\s+/g, ' ').trim();

/**
 * Removes the blanks around a complete e-mail address. Other texts keep them, because people who type
 * "ana silva@example.com" would otherwise get the address of somebody else, "anasilva@example.com".
 */
export const trimEmail = (text: string) => (isValidEmail(text.trim()) ? text.trim() : text);

/** No screen uses this yet. */
export const getAlphanumericOnly = (text?: string | null) =>
  (text ?? '').replace(/[^A-Za-z0-9]/g, '');
