import { cpfFormat } from '@/services/brazil';
import { digitsOf } from '@/services/text';

const CPF_DIGITS = 11;

/** Characters that no e-mail address has, such as spaces and letters with accents. They are removed. */
const FOREIGN = /[^A-Za-z0-9_@\-`.!#$%&'*+/=?^{|}~]/g;

export interface LoginText {
  kind: 'cpf' | 'email';
  /** The text that the phone has reported last. */
  reported: string;
  /** Everything that was typed, also characters that are not shown in a CPF. */
  typed: string;
  /** The text that the field shows. */
  text: string;
}

export const NO_LOGIN: LoginText = { kind: 'email', reported: '', typed: '', text: '' };

/**
 * Handles a change of the sign-in field, which takes an e-mail address or a CPF. Without a letter or "@"
 * the text is a CPF and gets a mask. With one it is an address and is shown exactly as typed.
 */
export function emailOrCpf(reported: string, last: LoginText): LoginText {
  const typed = typedBy(reported, last).replace(FOREIGN, '');
  if (/[A-Za-z@]/.test(typed)) return { kind: 'email', reported, typed, text: typed };
  const digits = digitsOf(typed);
  return { kind: 'cpf', reported, typed, text: cpfFormat(digits.slice(0, CPF_DIGITS)) };
}

function typedBy(changed: string, { reported, typed, text }: LoginText): string {
  // When people type fast, the phone doesn't show `text` yet, and the new key follows what it has reported.
  const isAhead = changed !== reported && changed.startsWith(reported);
  const shown = isAhead ? reported : text;
  if (changed.startsWith(shown)) return typed + changed.slice(shown.length);
  // Removes the mask, unless the text had none or a whole address was pasted.
  const isTyped = typed === text || changed.includes('@');
  return isTyped ? changed : changed.replace(/[.-]/g, '');
}
