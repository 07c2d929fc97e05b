import type { Establishment } from '@/records/establishment';
import { allFirstLettersUpperCase } from '@/services/text';

/** Gives names and addresses, which the services write in capitals, only capital initials. */
export const titled = (text?: string | null): string =>
  allFirstLettersUpperCase((text ?? '').trim());

/** Keeps a phone number on one line: without this, the line could break at the hyphen. */
export const unbroken = (phoneNumber: string): string => phoneNumber.replace(/-/g, '\u2060-\u2060');

export const openingHours = ({ is24Hours }: Establishment): string =>
  is24Hours ? '24 horas' : 'Horário comercial';

/** An establishment's name, address and hours for the screen reader. */
export const spokenEstablishment = (establishment: Establishment): string =>
  `${establishment.tradeName ?? ''}. Endereço ${establishment.address ?? ''}. Atendimento ${openingHours(establishment)}.`;
