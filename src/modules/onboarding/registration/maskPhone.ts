import { phoneFormat } from '@/services/brazil';
import { digitsOf } from '@/services/text';

/**
 * Formats a mobile number, and removes a zero or the country's code in front of it. The code is 55, as one
 * of the area codes is, so only the thirteenth digit tells the two apart. Until then all digits are shown.
 */
export function maskPhone(typed: string): string {
  const digits = digitsOf(typed).replace(/^0/, '');
  if (/^55\d{10}$/.test(digits)) return phoneFormat(digits) + digits.slice(11);
  return phoneFormat(digits.replace(/^55(?=\d{11}$)/, ''));
}
