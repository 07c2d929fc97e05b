import type { Given, GivenList } from './given';

/** The cost of a purchase, of one item or of a whole cycle, in reais, and who paid which part. */
export type PaymentInfo = Given<{
  total: number;
  /** Taken from the beneficiary's wages. */
  payroll: number;
  /** Paid by the beneficiary at the till. */
  cash: number;
  /** Paid by the company. */
  subsidized: number;
  card: number;
}>;

/** The list price of a purchase, and what was paid of it. */
export type Massified = Given<{
  /** List price. */
  pmc: number;
  discount: number;
  /** Paid after the discount. */
  productValue: number;
}>;

export type StatementPurchase = Given<{
  id: string;
  /** The card that paid. If missing, it was the member's own card. */
  cardNumber: string;
  authorization: Given<{ id: string }>;
  sequence: number;
  timestamp: string;
  store: Given<{
    id: string;
    companyName: string;
    location: Given<{ address: string; neighborhood: string; city: string }>;
  }>;
  /** Empty until the purchase has been processed. */
  items: GivenList<StatementItem>;
  prescriptionSent: boolean;
  payment: PaymentInfo;
  massified: Massified;
  rating: Given<{ level: string; description: string; source: string }>;
  danfeKeySended: boolean;
}>;

export type StatementItem = Given<{
  quantity: number;
  isSpecialProgram: boolean;
  product: Given<{ name: string; description: string; industry: Given<{ name: string }> }>;
  payment: PaymentInfo;
  massified: Massified;
}>;

/** A month of the pharmacy benefit. */
export type Cycle = Given<{ id: string; starts: string; ends: string }>;

/** An entry in the list of cycles, which begins with the current cycle and goes back in time. */
export type CycleEdge = Given<{ cursor: string; node: Cycle }>;

export type PurchaseList = Given<{ edges: GivenList<Given<{ node: StatementPurchase }>> }>;

type StatementCycle = Cycle & Given<{ purchases: PurchaseList; balance: PaymentInfo }>;

/** A cycle of the card's owner. */
type OwnCycle = StatementCycle & Given<{ familyBalance: PaymentInfo }>;

/** One person's purchases, cycle by cycle. */
export type StatementMember<MemberCycle = StatementCycle> = Given<{
  name: string;
  cardNumber: string;
  cycles: Given<{ edges: GivenList<Given<{ cursor: string; node: MemberCycle }>> }>;
}>;

export type SpecialCredit = Given<{
  specialTitle: string;
  specialAmount: number;
  specialbalance: number;
}>;

export type StatementCredit = Given<{
  period: string;
  /** The limit of the cycle. */
  amount: number;
  /** The amount that is left to spend. */
  balance: number;
  /** The credit's last day, "YYYY-MM-DD"; it renews on the day after. */
  validity: string;
  specialCredit: GivenList<SpecialCredit>;
}>;

/** The pharmacy statement of a card: its owner's, and that of each dependent. */
export type CardStatement = StatementMember<OwnCycle> &
  Given<{
    id: string;
    currentCycle: Given<{ familyBalance: PaymentInfo; balance: PaymentInfo }>;
    features: Given<{ showLimit: boolean; showBalance: boolean; showRenewDate: boolean }>;
    credit: StatementCredit;
    dependents: GivenList<StatementMember>;
  }>;
