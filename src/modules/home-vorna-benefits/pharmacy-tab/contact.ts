import { stringOnlyNumbers } from '@/services/brazil';

/** Eleven digits, area code first, or nothing if the text is no such number. */
export function normalizePharmacyPhone(text: string | null | undefined): string | undefined {
  const digits = (stringOnlyNumbers(text) ?? '').replace(/^55/, '');
  // Numbers of eight digits are from before the ninth was put in front.
  if (digits.length === 10) return `${digits.slice(0, 2)}9${digits.slice(2)}`;
  return digits.length === 11 ? digits : undefined;
}

type Phone = string | { readonly phone?: string | null } | null;

/** The first phone that the pharmacy can take. */
export function pickBestPhone(phones: readonly Phone[] | null | undefined): string | undefined {
  for (const phone of phones ?? []) {
    const usable = normalizePharmacyPhone(typeof phone === 'string' ? phone : phone?.phone);
    if (usable) return usable;
  }
  return undefined;
}

export const isEmailValid = (text: string | null | undefined): boolean =>
  /.+@.+\..+/.test(text ?? '');
