import type { SpecialCredit, StatementCredit } from '@/records/statement';
import type { BalanceItem } from '@/records/wallet';
import { readDate } from '@/services/dates';

/**
 * The balances of the pharmacy benefit: its credit, then the special credits. The first annual credit is
 * moved to the start of the list. A card without any credit has one balance of 0.
 */
export function pharmacyBalances(credit: StatementCredit | null | undefined): BalanceItem[] {
  if (!credit) return [{ ...common, title: 'Farmácia', amount: 0, balance: 0 }];

  const { validity } = credit;
  const period = { validity, balanceRenewal: readDate(validity)?.add(1, 'day').date() };
  const main: BalanceItem = {
    ...common,
    ...period,
    title: 'Farmácia',
    amount: credit.amount ?? 0,
    balance: credit.balance ?? 0,
  };
  const itemOf = (special: SpecialCredit): BalanceItem => ({
    ...common,
    ...period,
    title: special.specialTitle ?? 'Adicional',
    amount: special.specialAmount ?? 0,
    balance: special.specialbalance ?? 0,
    isSpecialCredit: true,
  });
  const specials = credit.specialCredit?.flatMap((special) => (special ? itemOf(special) : []));
  const annual = specials?.find(({ title }) => title.includes('Anual'));
  const others = specials?.filter((special) => special !== annual) ?? [];
  return annual ? [annual, main, ...others] : [main, ...others];
}

const common = {
  kind: 'FARMÁCIA',
  model: 'PHARMACY',
  balanceId: null,
  showBalance: false,
} as const;
