import type { StatementCredit } from '@/records/statement';
import type { BalanceItem } from '@/records/wallet';
import { formatCurrency, formatForAccessibility } from '@/services/brazil';
import { readDate } from '@/services/dates';
import {
  findSpecialLimit,
  formatShortTitleSpecialProgram,
  renewalDay,
  specialCreditsOfGroup,
} from '@/services/statement';

/** The data of a balance card, for a balance of the pharmacy benefit or of the wallet. */
export type ShownBalance = Pick<BalanceItem, 'title'> &
  Partial<Pick<BalanceItem, 'model' | 'balanceId' | 'validity'>> & {
    /** The limit in reais. */
    readonly amount?: number | null;
    /** The part of the limit that is left. */
    readonly balance?: number | null;
    /** The day of the month on which the balance is renewed, or null if it never is. */
    readonly balanceRenewal?: number | string | null;
  };

/** The pharmacy balance of a card, and the special credits that the company shows. */
export function balancesOf(
  credit: StatementCredit | null | undefined,
  groupId: string | null | undefined,
): ShownBalance[] {
  if (!credit) return [];
  const { amount, balance, validity } = credit;
  const special = findSpecialLimit(credit);
  const specials = special ? [special] : specialCreditsOfGroup(credit, groupId);
  return [
    {
      title: 'Saldo Farmácia',
      amount,
      balance,
      validity,
      model: 'PHARMACY',
      balanceRenewal: readDate(validity)?.add(1, 'day').format('DD'),
      balanceId: null,
    },
    ...specials.map(({ specialTitle, specialAmount, specialbalance }) => ({
      title: formatShortTitleSpecialProgram(specialTitle),
      amount: specialAmount,
      balance: specialbalance,
      validity,
    })),
  ];
}

export const titleOf = ({ model, title }: ShownBalance) =>
  model === 'FUEL' ? 'Saldo Mobilidade' : title;

/** The benefits whose cards don't show the renewal. */
const WITHOUT_RENEWAL = ['MEAL', 'FOOD', 'FUEL', 'HOME_OFFICE', 'AWARD'];

const tellsRenewal = (model: string | undefined) => !WITHOUT_RENEWAL.includes(model ?? '');

type Shown = { showRenewDate: boolean; showLimit: boolean };

/** A text such as "Renovação: 10/06, R$ 300,00". Unknown and hidden parts are left out. */
export function renewalLine(
  { validity, amount, balanceRenewal }: ShownBalance,
  model: string | undefined,
  { showRenewDate, showLimit }: Shown,
): string {
  if (!tellsRenewal(model) || balanceRenewal === null) return '';
  const date = showRenewDate ? renewalDay(validity) : undefined;
  const limit = showLimit && amount != null ? formatCurrency(amount) : undefined;
  return [date && `Renovação: ${date}`, limit].filter(Boolean).join(', ');
}

/** The text for screen readers. It has the amount even if it is hidden on the screen. */
export function spokenBalance(
  { title, balance, amount, validity }: ShownBalance,
  model: string | undefined,
): string {
  if (balance == null) return title;
  const date = tellsRenewal(model) ? renewalDay(validity) : undefined;
  const renewal = date ? ` , com renovação no dia ${date}` : '';
  const limit = date && amount != null ? ` para o valor de ${formatForAccessibility(amount)}` : '';
  return `Seu limite principal é de ${formatForAccessibility(balance)}${renewal}${limit}.`;
}
