import { digitsOf } from '@/services/text';

/** Gives the eleven digits of a mobile number, or undefined if the text has no such number. */
export function normalizePharmacyPhone(text: string | null | undefined): string | undefined {
  const digits = digitsOf(text).replace(/^55/, '');
  // Old numbers have eight digits after the area code. Today they begin with an additional 9.
  if (digits.length === 10) return `${digits.slice(0, 2)}9${digits.slice(2)}`;
  return digits.length === 11 ? digits : undefined;
}

type Phone = string | { readonly phone?: string | null } | null;

/** The first phone number that the pharmacy accepts. */
export function pickBestPhone(phones: readonly Phone[] | null | undefined): string | undefined {
  for (const phone of phones ?? []) {
    const usable = normalizePharmacyPhone(typeof phone === 'string' ? phone : phone?.phone);
    if (usable) return usable;
  }
  return undefined;
}

export const isEmailValid = (text: string | null | undefined): boolean =>
  /.+@.+\..+/.test(text ?? '');
