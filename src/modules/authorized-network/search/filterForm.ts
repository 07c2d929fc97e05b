/*
 * Converts between the filter form's values and the FilterChoice that a search takes, and lists
 * the choices that both interfaces offer. The form holds one type, while the search takes a flag
 * for each.
 */
import type { FilterChoice } from '@/records/establishment';

type EstablishmentType = 'all' | 'isHomeopathy' | 'isChemist' | 'isClinic';

type FilterValues = { is24Hours: boolean; type: EstablishmentType };

/** The choices when the filters open: the hours that were applied last, and always all types. */
export const initialValues = (filter: Partial<FilterChoice> | undefined): FilterValues => ({
  is24Hours: filter?.is24Hours ?? false,
  type: 'all',
});

/**
 * At most one type flag is true: 'isClinic' sets only isClinic, and 'all' leaves the three false,
 * which means no limit on type.
 */
export const toFilterChoice = ({ is24Hours, type }: FilterValues): FilterChoice => ({
  is24Hours,
  isChemist: type === 'isChemist',
  isClinic: type === 'isClinic',
  isHomeopathy: type === 'isHomeopathy',
});

export const openingChoices = [
  { label: 'Horário comercial', value: false },
  { label: 'Aberto 24h', value: true },
] as const;

/**
 * `satisfies` checks the values against EstablishmentType, while `as const` keeps them literal so
 * that the forms can store them without a cast.
 */
export const typeChoices = [
  { id: 1, label: 'Homeopatia', value: 'isHomeopathy' },
  { id: 2, label: 'Manipulação', value: 'isChemist' },
  { id: 3, label: 'Clínica de vacinação', value: 'isClinic' },
] as const satisfies readonly { id: number; label: string; value: EstablishmentType }[];
