import { digitsOf } from '@/services/text';

const MASKED_MOBILE = /(?:9\d|[1-9])\d\)?\s9\d{4,5}-\d{4}/;

/** Whether the text holds a masked Brazilian mobile number. */
export const isValidPhone = (text?: string | null) => MASKED_MOBILE.test(text ?? '');

/** Adds the mask to a phone number, also while it is being typed. Removes the country code. */
export function phoneFormat(value: string | number): string;
export function phoneFormat<Value extends string | number | null | undefined>(
  value: Value,
): Value | string;
export function phoneFormat(value?: string | number | null) {
  if (!value) return value;
  const digits = digitsOf(String(value).replace('+55', ''));
  if (digits.length <= 2) return digits;
  const area = digits.slice(0, 2);
  const number = digits.slice(2, 11);
  if (number.length <= 5) return `(${area}) ${number}`;
  const prefix = number.length === 9 ? 5 : 4;
  return `(${area}) ${number.slice(0, prefix)}-${number.slice(prefix)}`;
}

/**
 * Formats a mobile number, and removes zeros and the country's code in front of it. The code is 55, as one
 * of the area codes is, so only the thirteenth digit tells the two apart. Until then all digits are shown.
 * All other numbers with more than twelve digits stay whole, too, so that forms refuse them: they were
 * pasted with another code in front, and their first eleven digits may be a stranger's number.
 */
export function maskPhone(typed: string): string {
  const digits = digitsOf(typed)
    .replace(/^0+/, '')
    .replace(/^55(?=\d{11}$)/, '');
  const staysWhole = digits.length > 12 || /^55\d{10}$/.test(digits);
  return phoneFormat(digits) + (staysWhole ? digits.slice(11) : '');
}

/** Whether the text of a field with `maskPhone` is a complete mobile number. */
export const isMobileNumber = (masked: string) => /^\(\d{2}\) 9\d{4}-\d{4}$/.test(masked);
