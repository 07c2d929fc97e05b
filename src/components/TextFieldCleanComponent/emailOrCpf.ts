import { cpfFormat } from '@/services/brazil';
import { digitsOf } from '@/services/text';

const CPF_DIGITS = 11;

/** All that an e-mail address may hold; spaces and accented letters go. */
const FOREIGN = /[^A-Za-z0-9_@\-`.!#$%&'*+/=?^{|}~]/g;

export interface LoginText {
  kind: 'cpf' | 'email';
  /** All that has been typed, also what a CPF does not show. */
  typed: string;
  /** What the field shows. */
  text: string;
}

export const NO_LOGIN: LoginText = { kind: 'email', typed: '', text: '' };

/**
 * Reads a changed sign-in field, which takes an e-mail address or a CPF. Until a letter or an "@" is
 * typed, the text is a CPF and gets its mask; from then on the field shows the address as it was typed.
 */
export function emailOrCpf(changed: string, last: LoginText): LoginText {
  const typed = typedBy(changed, last).replace(FOREIGN, '');
  if (/[A-Za-z@]/.test(typed)) return { kind: 'email', typed, text: typed };
  const digits = digitsOf(typed);
  return { kind: 'cpf', typed, text: cpfFormat(digits.slice(0, CPF_DIGITS)) };
}

function typedBy(changed: string, { typed, text }: LoginText): string {
  if (changed.startsWith(text)) return typed + changed.slice(text.length);
  // Without a mask there is nothing to take away, nor in an address that was pasted whole.
  const isTyped = typed === text || changed.includes('@');
  return isTyped ? changed : changed.replace(/[.-]/g, '');
}
