import { object, string } from 'yup';
import { stringOnlyNumbers } from './digits';

const CPF_DIGITS = 11;

/** The CPF's mask as far as it has been typed; more than eleven digits stay bare. */
export function cpfFormat(text: string): string;
export function cpfFormat<Text extends string | null | undefined>(text: Text): Text | string;
export function cpfFormat(text?: string | null) {
  if (!text) return text;
  const digits = stringOnlyNumbers(text) ?? '';
  if (digits.length > CPF_DIGITS) return digits;
  const groups = [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 9)].filter(Boolean);
  const check = digits.slice(9);
  return groups.join('.') + (check && `-${check}`);
}

/** What a field for a CPF shows of what was typed: the mask, and no twelfth digit. */
export const maskCpf = (typed: string) =>
  cpfFormat((stringOnlyNumbers(typed) ?? '').slice(0, CPF_DIGITS));

/** Whether both check digits hold. Of the repeated digits only eleven zeros are refused. */
export const isCPFValid = (value?: string | number | null) => {
  const written = String(value ?? '');
  if ((stringOnlyNumbers(written) ?? '').length < CPF_DIGITS) return false;
  const text = written.replace(/[.-]/g, '');
  if (text === '00000000000') return false;
  return checkDigit(text.slice(0, 9)) === text[9] && checkDigit(text.slice(0, 10)) === text[10];
};

/** Weighs the digits down to 2, modulus 11. */
const checkDigit = (digits: string) => {
  if (/\D/.test(digits)) return undefined;
  const sum = [...digits].reduce(
    (total, digit, index) => total + Number(digit) * (digits.length + 1 - index),
    0,
  );
  return String(((sum * 10) % 11) % 10);
};

/** Schema of a form that asks for a CPF; it is checked as digits. */
export const cpfValidationSchema = () =>
  object({
    cpf: string()
      .length(CPF_DIGITS, 'O CPF precisa ter 11 digitos')
      .test('test-cpf', 'O CPF não é válido', isCPFValid)
      .required('Requirido'),
  });
