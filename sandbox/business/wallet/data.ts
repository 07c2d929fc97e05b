import { daysAgo, nextRenewal } from '../../data/dates';
import { type CardBox, cardBox, physicalCardId } from '../cards/data';

// Shapes of the business gateway, as its schema describes them.

export interface Wallet extends CardBox {
  balanceAccountGroup: { id: string; balanceAccountList: BalanceAccount[] };
  /** Newest first. */
  statements: AccountStatement[];
  accountHolder: { treasuryAccountHolder: { balanceRenewal: string } };
}

export type BenefitType = keyof typeof benefits;

export interface BalanceAccount {
  id: string;
  treasuryAccountHolderId: string;
  treasuryAccountId: string;
  productId: string;
  accountHolderId: string;
  benefitType: BenefitType;
  cardId: string;
  status: string;
  createdDate: string;
  balance: number;
  balanceLimit: number;
  balanceRenewal: number | null;
  label: string;
}

export interface AccountStatement {
  merchantName: string | null;
  merchantCategory: string | null;
  description: string;
  reason: string | null;
  balanceLabel: string;
  balanceAccountId: string;
  benefitType: BenefitType;
  transactionDate: string;
  transactionValue: number;
  transactionStatus: string;
  incentiveDate: null;
  incentiveExpirationDate: null;
  incentiveValue: null;
  incentiveStatus: null;
  incentiveFriendlyId: null;
  historic: { createdAt: string; status: string; observation: string }[];
}

const benefits = {
  FOOD: 'Alimentação',
  MEAL: 'Refeição',
  FUEL: 'Combustível',
  AWARD: 'Premiação',
  FOOD_MEAL: 'Alimentação e Refeição',
  HOME_OFFICE: 'Home Office',
  HEALTH: 'Saúde',
  CORPORATIVE: 'Corporativo',
  EDUCATION: 'Educação',
  CHRISTMAS: 'Natal',
};

const renewalDay = 5;

const purchases: [
  BenefitType,
  days: number,
  time: string,
  merchant: string,
  category: string,
  value: number,
][] = [
  ['MEAL', 0, '12:18', 'Restaurante Sabor da Vila', 'Restaurantes', 38.9],
  ['FOOD', 1, '18:42', 'Mercado Bom Começo', 'Supermercados', 126.47],
  ['MEAL', 2, '12:31', 'Cantina da Praça', 'Restaurantes', 42.5],
  ['FUEL', 3, '08:05', 'Posto Estrada Nova', 'Postos de combustível', 150],
  ['MEAL', 5, '13:02', 'Padaria Pão Dourado', 'Padarias', 21.75],
  ['FOOD', 9, '10:20', 'Hortifruti Folha Verde', 'Hortifrutis', 64.32],
  ['MEAL', 12, '12:47', 'Restaurante Sabor da Vila', 'Restaurantes', 38.9],
  ['FUEL', 17, '19:36', 'Posto Estrada Nova', 'Postos de combustível', 120],
  ['FOOD', 24, '17:11', 'Mercado Bom Começo', 'Supermercados', 231.08],
  ['MEAL', 33, '12:09', 'Empório do Quilo', 'Restaurantes', 35.6],
  ['FOOD', 47, '09:54', 'Açougue Dois Irmãos', 'Açougues', 88.15],
];

/** A wallet with one balance for each benefit that is given its balance and limit. */
export function wallet(
  number: number,
  nameOnCard: string,
  balances: Partial<Record<BenefitType, [balance: number, limit: number]>>,
): Wallet {
  const holder = `holder-${number}`;
  const accounts = (Object.entries(balances) as [BenefitType, [number, number]][]).map(
    ([benefitType, [balance, balanceLimit]], at): BalanceAccount => ({
      id: `balance-${number}-${at + 1}`,
      treasuryAccountHolderId: `treasury-holder-${number}`,
      treasuryAccountId: `treasury-${number}`,
      productId: `product-${benefitType.toLowerCase()}`,
      accountHolderId: holder,
      benefitType,
      cardId: physicalCardId(number),
      status: 'ACTIVE',
      createdDate: daysAgo(400),
      balance,
      balanceLimit,
      balanceRenewal: renewalDay,
      label: benefits[benefitType],
    }),
  );

  return {
    balanceAccountGroup: { id: `group-${number}`, balanceAccountList: accounts },
    statements: purchases.flatMap(([benefitType, days, time, merchant, category, value]) => {
      const account = accounts.find((item) => item.benefitType === benefitType);
      return account ? [purchase(account, daysAgo(days, time), merchant, category, value)] : [];
    }),
    ...cardBox(number, nameOnCard),
    accountHolder: { treasuryAccountHolder: { balanceRenewal: nextRenewal(renewalDay) } },
  };
}

const purchase = (
  account: BalanceAccount,
  date: string,
  merchantName: string,
  merchantCategory: string,
  transactionValue: number,
): AccountStatement => ({
  merchantName,
  merchantCategory,
  description: 'Compra com cartão',
  reason: null,
  balanceLabel: account.label,
  balanceAccountId: account.id,
  benefitType: account.benefitType,
  transactionDate: date,
  transactionValue,
  transactionStatus: 'APPROVED',
  incentiveDate: null,
  incentiveExpirationDate: null,
  incentiveValue: null,
  incentiveStatus: null,
  incentiveFriendlyId: null,
  historic: [],
});
