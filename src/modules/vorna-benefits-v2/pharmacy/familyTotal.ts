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

/** A purchase that is still being processed has a price, but adds nothing yet. */
export const memberTotal = ({ data }: MemberExtract): Total =>
  data.reduce((sum, { detail }) => (detail ? add(sum, detail.payment) : sum), nothing);

export const familyTotal = (members: readonly MemberExtract[]): Total =>
  members.map(memberTotal).reduce(add, nothing);

/** What the company has paid in the current cycle: for the family where the card's owner sees it. */
export const savingsOf = ({ currentCycle }: CardStatement) =>
  (currentCycle?.familyBalance ?? currentCycle?.balance)?.subsidized ?? 0;
