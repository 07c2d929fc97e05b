import { AmountRows } from '@/components/Money';
import { type MemberExtract, usePaymentRows } from '@/services/statement';

/** Who paid how much or, where the company has it so, what the price list says. */
export const PaymentSplit = ({ total }: { total: MemberExtract['total'] }) => (
  <AmountRows rows={usePaymentRows(total)} />
);
