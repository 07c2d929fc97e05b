import type { FamilyMember } from '@/records/beneficiary';
import {
  cpfFormat,
  isCPFValid,
  isValidPhone,
  phoneFormat,
  stringOnlyNumbers,
} from '@/services/brazil';
import { isValidEmail } from '@/services/text';

/** The data that an invitation needs, as the fields show them. */
export type InvitedData = { readonly cpf: string; readonly phone: string; readonly email: string };

export type InvitedField = keyof InvitedData;

/** The lengths of a complete CPF and mobile number with their masks. */
const LENGTH = { cpf: 14, phone: 15 };

/** The data that the dependent's record has already. */
export const knownData = ({ person }: FamilyMember): InvitedData => ({
  cpf: cpfFormat(person?.identity) || '',
  phone: phoneFormat(person?.phones?.[0]?.phone) || '',
  email: person?.emails?.[0]?.email || '',
});

/** Whether a field is valid. The holder's own CPF is not. */
export function isFieldValid(
  field: InvitedField,
  { cpf, phone, email }: InvitedData,
  holderCpf?: string | null,
): boolean {
  if (field === 'cpf') return isCPFValid(cpf) && !isOfHolder(cpf, holderCpf);
  if (field === 'phone') return phone.length === LENGTH.phone && isValidPhone(phone);
  return isValidEmail(email);
}

export const isDataValid = (data: InvitedData, holderCpf?: string | null) =>
  fields.every((field) => isFieldValid(field, data, holderCpf));

const fields: readonly InvitedField[] = ['cpf', 'phone', 'email'];

/** The error message of a field. Numbers have none until they are complete. */
export function messageFor(
  field: InvitedField,
  data: InvitedData,
  holderCpf?: string | null,
): string | undefined {
  if (field === 'cpf' && isOfHolder(data.cpf, holderCpf)) {
    return 'O CPF não pode ser o mesmo que o do titular';
  }
  if (field !== 'email' && data[field].length !== LENGTH[field]) return undefined;
  return isFieldValid(field, data, holderCpf) ? undefined : messages[field];
}

const messages = {
  cpf: 'O CPF digitado não é válido',
  phone: 'O Telefone digitado não é válido',
  email: 'O e-mail digitado não é válido',
};

const isOfHolder = (cpf: string, holderCpf: string | null | undefined) =>
  Boolean(cpf) && stringOnlyNumbers(cpf) === stringOnlyNumbers(holderCpf);
