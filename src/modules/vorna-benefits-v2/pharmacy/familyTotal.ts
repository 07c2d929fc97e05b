import type { CardStatement, MemberExtract, PurchaseDetail } from '@/services/statement';

type Total = MemberExtract['total'];

const nothing: Total = {
  total: 0,
  paidInSheet: 0,
  cash: 0,
  paidCompany: 0,
  massifiedPMC: 0,
  massifiedDiscount: 0,
  massifiedProductValue: 0,
};

const add = (sum: Total, more: PurchaseDetail['payment']): Total => ({
  total: sum.total + more.total,
  paidInSheet: sum.paidInSheet + more.paidInSheet,
  cash: sum.cash + more.cash,
  paidCompany: sum.paidCompany + more.paidCompany,
  massifiedPMC: sum.massifiedPMC + (more.massifiedPMC ?? 0),
  massifiedDiscount: sum.massifiedDiscount + (more.massifiedDiscount ?? 0),
  massifiedProductValue: sum.massifiedProductValue + (more.massifiedProductValue ?? 0),
});

/** The total of a family member. Purchases that are still being processed are not included. */
export const memberTotal = ({ data }: MemberExtract): Total =>
  data.reduce((sum, { detail }) => (detail ? add(sum, detail.payment) : sum), nothing);

export const familyTotal = (members: readonly MemberExtract[]): Total =>
  members.map(memberTotal).reduce(add, nothing);

/** The amount that the company has paid in the current cycle, for the whole family if that is known. */
export const savingsOf = ({ currentCycle }: CardStatement) =>
  (currentCycle?.familyBalance ?? currentCycle?.balance)?.subsidized ?? 0;
