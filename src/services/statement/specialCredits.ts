import type { StatementCredit } from '@/records/statement';

const PELMAROSKA = 'Adicional - lista: Programa Especial de Gestante - Pelmaroska';
const PREFIX = 'Adicional - lista: ';

/** The name alone: "Anual" of "Anual:", and of a programme's title what stands before its company. */
export function formatShortTitleSpecialProgram(title?: string | null) {
  if (!title) return 'Adicional';
  if (title === 'Anual:') return 'Anual';
  return title.slice(PREFIX.length).split('-')[0] ?? '';
}

/** The credit of the one programme that, where it is given, stands alone beside the main limit. */
export const findSpecialLimit = (credit?: StatementCredit | null) =>
  credit?.specialCredit?.find((special) => special?.specialTitle === PELMAROSKA) ?? undefined;
