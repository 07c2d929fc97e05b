import { phoneFormat } from '@/services/brazil';
import { digitsOf } from '@/services/text';

/** Formats a mobile number, and removes a zero or the country's code in front of it. */
export function maskPhone(typed: string): string {
  const digits = digitsOf(typed).replace(/^0/, '');
  return phoneFormat(digits.replace(/^55(?=\d{10,11}$)/, ''));
}
