import { cpfFormat, stringOnlyNumbers } from '@/services/brazil';

const CPF_DIGITS = 11;

/** All that an e-mail address may hold; spaces and accented letters go. */
const FOREIGN = /[^A-Za-z0-9_@\-`.!#$%&'*+/=?^{|}~]/g;

interface EmailOrCpf {
  kind: 'cpf' | 'email';
  text: string;
}

/**
 * Reads a sign-in field that takes an e-mail address or a CPF. A text without letters is a CPF and
 * gets its mask; the first letter typed after one takes the mask's dots and hyphen away again.
 */
export function emailOrCpf(typed: string, wasCpf: boolean): EmailOrCpf {
  const cleaned = typed.replace(FOREIGN, '');
  if (!/[A-Za-z]/.test(cleaned)) {
    const digits = stringOnlyNumbers(cleaned) ?? '';
    return { kind: 'cpf', text: cpfFormat(digits.slice(0, CPF_DIGITS)) };
  }
  // An address that was pasted whole keeps its own dots and hyphens.
  if (wasCpf && !cleaned.includes('@')) return { kind: 'email', text: typed.replace(/[.-]/g, '') };
  return { kind: 'email', text: cleaned };
}
