import type { Establishment } from '@/records/establishment';
import { allFirstLettersUpperCase } from '@/services/text';

/** As it is shown: services write names and addresses in capitals. */
export const titled = (text?: string | null): string =>
  allFirstLettersUpperCase((text ?? '').trim());

/** A phone number whose line doesn't end at its hyphen. */
export const unbroken = (phoneNumber: string): string => phoneNumber.replace(/-/g, '\u2060-\u2060');

export const openingHours = ({ is24Hours }: Establishment): string =>
  is24Hours ? '24 horas' : 'Horário comercial';

/** The whole establishment for the screen reader. */
export const spokenEstablishment = (establishment: Establishment): string =>
  `${establishment.tradeName ?? ''}. Endereço ${establishment.address ?? ''}. Atendimento ${openingHours(establishment)}.`;
