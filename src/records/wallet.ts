import type { Given, GivenList } from './given';

/** The kinds of benefit. The kind decides the title, icon, colour and shortcuts. */
export type ExtractModel =
  | 'PHARMACY'
  | 'MEAL'
  | 'FOOD'
  | 'FUEL'
  | 'AWARD'
  | 'FOOD_MEAL'
  | 'HOME_OFFICE'
  | 'INCENTIVE'
  | 'CORPORATIVE'
  | 'CHRISTMAS'
  | 'DEFAULT'
  | 'EDUCATION'
  | 'FREE_BALANCE';

/** One balance of the wallet, as the gateway gives it. */
export type BalanceAccount = Given<{
  id: string;
  treasuryAccountHolderId: string;
  treasuryAccountId: string;
  productId: string;
  accountHolderId: string;
  /** "FOOD", "MEAL" and so on. The gateway may send kinds that this version doesn't know. */
  benefitType: string;
  cardId: string;
  status: string;
  createdDate: string;
  balance: number;
  balanceLimit: number;
  /** The day of the month. */
  balanceRenewal: number;
  label: string;
}>;

/** A balance as the app shows it, of the wallet or of the pharmacy benefit. */
export type BalanceItem = {
  readonly title: string;
  /** The limit, in reais. */
  readonly amount: number;
  /** The part of the limit that is left, in reais. */
  readonly balance: number;
  /** The last day of the current period, "YYYY-MM-DD" in local time. The next day renews the balance. */
  readonly validity?: string | null;
  /** The day of the month. */
  readonly balanceRenewal?: number | null;
  readonly kind: string;
  readonly model: ExtractModel;
  /** The account's id; null for the pharmacy benefit. */
  readonly balanceId: string | null;
  readonly showBalance: boolean;
  /** One of the pharmacy benefit's special credits. */
  readonly isSpecialCredit?: boolean;
};

/** An entry of the wallet's statement: a purchase, a movement or a request of the health incentive. */
export type AccountStatement = Given<{
  merchantName: string;
  merchantCategory: string;
  description: string;
  reason: string;
  balanceLabel: string;
  balanceAccountId: string;
  /** A numeric code, 1 to 11. */
  benefitType: number;
  transactionDate: string;
  transactionValue: number;
  /** "APPROVED" and so on. */
  transactionStatus: string;
  incentiveDate: string;
  incentiveExpirationDate: string;
  incentiveValue: number;
  /** "in_analysis", "in_manual_analysis", "approved", "partially_approved", "rejected", "error", "expired". */
  incentiveStatus: string;
  incentiveFriendlyId: string;
  historic: GivenList<Given<{ createdAt: string; status: string; observation: string }>>;
}>;

export type AccountHolderDetails = Given<{
  /** The day on which the wallet gets its next money. */
  treasuryAccountHolder: Given<{ balanceRenewal: string }>;
}>;

/** The health incentive of the current month, in reais. */
export type IncentiveBalance = Given<{ usedBalance: number; balanceLimit: number }>;
