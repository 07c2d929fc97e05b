import type { SpecialCredit, StatementCredit } from '@/records/statement';

const PELMAROSKA = 'Adicional - lista: Programa Especial de Gestante - Pelmaroska';
const PREFIX = 'Adicional - lista: ';
const GROUPS_WITH_SPECIAL_CREDITS = ['249', '252'];
const MONTHLY_SUBSIDY = 'Subsídio Mensal:';

/** The short name of a special credit: "Anual" for "Anual:", or a programme's name without its company. */
export function formatShortTitleSpecialProgram(title?: string | null) {
  if (!title) return 'Adicional';
  if (title === 'Anual:') return 'Anual';
  return title.slice(PREFIX.length).split('-')[0] ?? '';
}

/** The credit of a special programme. People who have it see no other special credit. */
export const findSpecialLimit = (credit?: StatementCredit | null) =>
  credit?.specialCredit?.find((special) => special?.specialTitle === PELMAROSKA) ?? undefined;

/** The special credits to show beside the main limit. Only two groups of companies show them. */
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
