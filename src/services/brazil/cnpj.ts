import { checkDigit } from './checkDigit';

const CPF_LENGTH = 11;

/** Writes a CNPJ as 99.999.999/9999-99. Shorter texts are not changed. */
export function cnpjFormat(text: string): string;
export function cnpjFormat(text?: string | null): string | null | undefined;
export function cnpjFormat(text?: string | null) {
  if (!text || text.length <= CPF_LENGTH) return text;
  return text.replace(/(\d{2})(\d{3})(\d{3})(\d{4})(\d{2})/g, '$1.$2.$3/$4-$5');
}

/** Whether a text of fourteen digits is a valid CNPJ. The last two digits check the others. */
export function isCNPJValid(text?: string | null) {
  if (!text || !/^\d{14}$/.test(text) || /^(\d)\1+$/.test(text)) return false;
  return [12, 13].every((length) => checkDigit(text.slice(0, length)) === Number(text[length]));
}
