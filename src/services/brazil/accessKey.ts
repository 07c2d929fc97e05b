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

/** The CNPJ of the shop in an access key. Doesn't check whether the key is valid. */
export const getCnpjFromKey = (key: string) => key.slice(6, 20);

/** The shop's CNPJ from the address in an invoice's QR code; empty if the address has no access key. */
export const getCnpjFromUrlPattern = (address: string) =>
  getCnpjFromKey(address.split('?p=')[1] ?? '');

/** The shop's CNPJ from the code on a receipt: an address, a coupon's code or only an access key. */
export function getCnpjFromReceipt(text?: string | null) {
  if (!text) return '';
  if (isUrl(text)) return getCnpjFromUrlPattern(text);
  return text.startsWith('CFe') ? text.slice(9, 23) : getCnpjFromKey(text);
}
