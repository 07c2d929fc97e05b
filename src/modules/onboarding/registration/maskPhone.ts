import { phoneFormat, stringOnlyNumbers } from '@/services/brazil';

/** A mobile number as people write it: some with a zero or the country's code in front. */
export function maskPhone(typed: string): string {
  const digits = (stringOnlyNumbers(typed) ?? '').replace(/^0/, '');
  return phoneFormat(digits.replace(/^55(?=\d{10,11}$)/, ''));
}
