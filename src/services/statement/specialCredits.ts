import type { SpecialCredit, StatementCredit } from '@/records/statement';

const PELMAROSKA = 'Adicional - lista: Programa Especial de Gestante - Pelmaroska';
const PREFIX = 'Adicional - lista: ';
const GROUPS_WITH_SPECIAL_CREDITS = ['249', '252'];
const MONTHLY_SUBSIDY = 'Subsídio Mensal:';

/** The name alone: "Anual" of "Anual:", and of a programme's title what stands before its company. */
export function formatShortTitleSpecialProgram(title?: string | null) {
  if (!title) return 'Adicional';
  if (title === 'Anual:') return 'Anual';
  return title.slice(PREFIX.length).split('-')[0] ?? '';
}

/** The credit of the one programme that, where it is given, stands alone beside the main limit. */
export const findSpecialLimit = (credit?: StatementCredit | null) =>
  credit?.specialCredit?.find((special) => special?.specialTitle === PELMAROSKA) ?? undefined;

/** The special credits that a company's people see beside the main limit: those of two groups do. */
export function specialCreditsOfGroup(
  credit?: StatementCredit | null,
  groupId?: string | null,
): SpecialCredit[] {
  if (!groupId || !GROUPS_WITH_SPECIAL_CREDITS.includes(groupId)) return [];
  const specials = credit?.specialCredit?.flatMap((special) => special ?? []) ?? [];
  return specials.filter(
    ({ specialTitle }) => formatShortTitleSpecialProgram(specialTitle) !== MONTHLY_SUBSIDY,
  );
}
