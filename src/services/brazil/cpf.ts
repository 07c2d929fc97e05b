import { object, string } from 'yup';
import { digitsOf } from '@/services/text';

const CPF_DIGITS = 11;

/** Adds the mask to a CPF, also while it is being typed. More than eleven digits get no mask. */
export function cpfFormat(text: string): string;
export function cpfFormat<Text extends string | null | undefined>(text: Text): Text | string;
export function cpfFormat(text?: string | null) {
  if (!text) return text;
  const digits = digitsOf(text);
  if (digits.length > CPF_DIGITS) return digits;
  const groups = [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 9)].filter(Boolean);
  const check = digits.slice(9);
  return groups.join('.') + (check && `-${check}`);
}

/** The text for a CPF field: the first eleven typed digits with their mask. */
export const maskCpf = (typed: string) => cpfFormat(digitsOf(typed).slice(0, CPF_DIGITS));

/** Whether both check digits are right. Eleven zeros are refused; eleven ones and so on are not. */
export const isCPFValid = (value?: string | number | null) => {
  const written = String(value ?? '');
  if (digitsOf(written).length < CPF_DIGITS) return false;
  const text = written.replace(/[.-]/g, '');
  if (text === '00000000000') return false;
  return checkDigit(text.slice(0, 9)) === text[9] && checkDigit(text.slice(0, 10)) === text[10];
};

/** Calculates a check digit (modulus 11). The weight of the last digit is 2. */
const checkDigit = (digits: string) => {
  if (/\D/.test(digits)) return undefined;
  const sum = [...digits].reduce(
    (total, digit, index) => total + Number(digit) * (digits.length + 1 - index),
    0,
  );
  return String(((sum * 10) % 11) % 10);
};

/**
 * No screen uses this yet. The rules of a form that asks for a CPF. The mask is removed before the
 * check.
 */
export const cpfValidationSchema = () =>
  object({
    cpf: string()
      .length(CPF_DIGITS, 'O CPF precisa ter 11 digitos')
      .test('test-cpf', 'O CPF não é válido', isCPFValid)
      .required('Requirido'),
  });
