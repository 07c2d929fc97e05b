/*
 * Turns an account of the wallet into the balance item that a screen shows. Both adapters look up
 * the benefit type first, take the common fields from one helper, and then add their own title and
 * balance. The end of the period is calculated from the renewal day and `today`, which callers can
 * set to get a repeatable result.
 */
import type { BalanceAccount, BalanceItem, ExtractModel } from '@/records/wallet';
import { parseAndFormatDate } from '@/services/dates';

/** Turns an account of the wallet into a balance for the new interface. */
export const adapterVornaBenfitsV2 = (account: BalanceAccount, today = new Date()): BalanceItem => {
  const type = typeOf(account);
  return {
    ...shared(account, type, today),
    title: type.title,
    balance: account.balance ?? 0,
    showBalance: false,
  };
};

/** Turns an account of the wallet into a balance for the old interface, which has other titles. */
export const adapterVornaBenfits = (
  account: BalanceAccount,
  today = new Date(),
): Omit<BalanceItem, 'showBalance' | 'balance'> & Pick<BalanceAccount, 'balance'> => {
  const type = typeOf(account);
  // Types without an old title, such as HEALTH, show the account's label here. Unlike in the new
  // interface, a missing balance stays null and doesn't become 0.
  return {
    ...shared(account, type, today),
    title: type.oldTitle ?? account.label ?? '',
    balance: account.balance,
  };
};

type BenefitType = { model: ExtractModel; kind: string; title: string; oldTitle?: string };

/**
 * The renewal day is passed on as it came, null included. The 1 replaces it only in the
 * calculation, so that the period then ends with a month.
 */
const shared = (
  { id, balanceLimit, balanceRenewal }: BalanceAccount,
  { model, kind }: BenefitType,
  today: Date,
) => ({
  amount: balanceLimit ?? 0,
  validity: lastDayOfPeriod(balanceRenewal ?? 1, today),
  balanceRenewal,
  kind,
  model,
  balanceId: id ?? null,
});

/**
 * An unknown type such as CULTURE keeps its name as the kind and takes its title from the label.
 */
const typeOf = ({ benefitType, label }: BalanceAccount): BenefitType =>
  types[benefitType ?? ''] ?? { model: 'DEFAULT', kind: benefitType ?? '', title: label ?? '' };

/**
 * HEALTH is the one entry whose model differs from its key. The `undefined` in the type reminds
 * callers that a key may have no entry.
 */
const types: { readonly [benefitType: string]: BenefitType | undefined } = {
  FOOD: {
    model: 'FOOD',
    kind: 'ALIMENTAÇÃO',
    title: 'Alimentação',
    oldTitle: 'Saldo Alimentação',
  },
  MEAL: { model: 'MEAL', kind: 'REFEICAO', title: 'Refeição', oldTitle: 'Saldo Refeição' },
  FUEL: { model: 'FUEL', kind: 'COMBUSTÍVEL', title: 'Combustível', oldTitle: 'Saldo Combustível' },
  AWARD: { model: 'AWARD', kind: 'PREMIACAO', title: 'Premiação', oldTitle: 'Saldo Premiação' },
  FOOD_MEAL: {
    model: 'FOOD_MEAL',
    kind: 'FOOD_MEAL',
    title: 'Refeição + Alimentação',
    oldTitle: 'Saldo Alim. + Refei.',
  },
  HOME_OFFICE: {
    model: 'HOME_OFFICE',
    kind: 'HOME_OFFICE',
    title: 'Home Office',
    oldTitle: 'Saldo Home Office',
  },
  HEALTH: { model: 'INCENTIVE', kind: 'HEALTH', title: 'Vorna Tivaro' },
  CORPORATIVE: { model: 'CORPORATIVE', kind: 'CORPORATIVE', title: 'Despesas Corporativas' },
  EDUCATION: { model: 'EDUCATION', kind: 'EDUCATION', title: 'Educação' },
  CHRISTMAS: { model: 'CHRISTMAS', kind: 'CHRISTMAS', title: 'Natal' },
  FREE_BALANCE: { model: 'FREE_BALANCE', kind: 'FREE_BALANCE', title: 'Saldo livre' },
};

/** The day before the next renewal. Months without that day renew on their last day. */
function lastDayOfPeriod(renewalDay: number, today: Date): string {
  const year = today.getFullYear();
  // On the renewal day itself the month doesn't move on, so the result is the day before. In
  // December the month can become 12, which Date reads as January of the next year.
  const month = today.getMonth() + (today.getDate() > renewalDay ? 1 : 0);
  // Day 0 of the following month is the last day of this one.
  const lastDay = new Date(year, month + 1, 0).getDate();
  // For renewal day 30 on 31 January, the month is February: min(30, 28) - 1 gives the 27th. For
  // renewal day 1, the result is day 0, the last day of the month before.
  return parseAndFormatDate(new Date(year, month, Math.min(renewalDay, lastDay) - 1), true);
}
