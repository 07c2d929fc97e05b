import type { ChosenState } from '@/records/refund';
import { readDay } from '@/services/dates';
import { isPrescriptionTooOld } from '@/services/refund';

export type PrescriptionValues = {
  /** "DD/MM/YYYY". */
  readonly prescriptionDate: string;
  /** The prescriber's number in the register of the council. */
  readonly medicalAdviceNumber: string;
  /** While the user types, only the description is filled. */
  readonly uf: ChosenState;
  readonly hasProducts: boolean;
};

type Purchase = {
  readonly purchaseDate: string | null | undefined;
  /** How many days before the purchase the prescription may have been written. */
  readonly oldest: number;
};

/** The first error of the form, or undefined if it can be sent. */
export function findProblem(
  { prescriptionDate, medicalAdviceNumber, uf, hasProducts }: PrescriptionValues,
  { purchaseDate, oldest }: Purchase,
) {
  if (!prescriptionDate) return 'Por favor entre com a data da receita.';
  const date = readDay(prescriptionDate);
  if (!date) return 'Por favor entre com uma data válida na data da receita.';
  if (date > new Date() || isPrescriptionTooOld(date, purchaseDate, oldest)) {
    return `A receita deve ter no máximo ${oldest} dias e não pode ser mais recente que a data atual.`;
  }
  if (!uf.id || !uf.name || !uf.description) return 'Nenhum estado foi selecionado.';
  if (!medicalAdviceNumber) return 'Número de conselho inválido.';
  return hasProducts ? undefined : 'Nenhum produto foi selecionado.';
}
