import { isUrl } from '@/services/text';
import { checkDigit } from './checkDigit';

const LENGTH = 44;

/**
 * Whether a text is the access key of a fiscal document: 44 digits, of which the last one checks the
 * others by modulus 11.
 */
export function isAccessKeyValid(text?: string | null) {
  const key = text?.trim() ?? '';
  if (key.length !== LENGTH || !/^\d+$/.test(key)) return false;
  return checkDigit(key.slice(0, -1)) === Number(key.at(-1));
}

/** The issuer's CNPJ. Whether the key is a right one is for the caller to ask. */
export const getCnpjFromKey = (key: string) => key.slice(6, 20);

/** The same from the address in an invoice's QR code; empty when it holds no key. */
export const getCnpjFromUrlPattern = (address: string) =>
  getCnpjFromKey(address.split('?p=')[1] ?? '');

/** The same from whatever a scanner has read off a receipt: an address, a coupon's code or a bare key. */
export function getCnpjFromReceipt(text?: string | null) {
  if (!text) return '';
  if (isUrl(text)) return getCnpjFromUrlPattern(text);
  return text.startsWith('CFe') ? text.slice(9, 23) : getCnpjFromKey(text);
}
