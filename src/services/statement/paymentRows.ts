import type { MassifiedValues, PaymentShares } from '@/records/purchase';
import { useCompanyRulesByAppBenefits } from '@/services/beneficiary';
import { isEmpty } from '@/services/brazil';

type PaymentRow = { readonly label: string; readonly value: number };

/** Whether the company shows list price, discount and paid price, in place of who paid which part. */
export const useHasAppBenefits = () =>
  !isEmpty(useCompanyRulesByAppBenefits().companyFirebaseParameters ?? {});

/** The three lines below a total. Some companies have their own texts for them. */
export function usePaymentRows(
  shares: Omit<PaymentShares, 'total'> & MassifiedValues,
): readonly PaymentRow[] {
  const texts = useCompanyRulesByAppBenefits().companyFirebaseParameters?.statmentColumnTexts;
  const values = useHasAppBenefits()
    ? [shares.massifiedPMC, shares.massifiedDiscount, shares.massifiedProductValue]
    : [shares.paidInSheet, shares.cash, shares.paidCompany];
  const labels = [
    texts?.first || 'Pago em folha:',
    texts?.second || 'Pago à vista (no caixa):',
    texts?.third || 'Pago pela empresa:',
  ];
  return labels.map((label, at) => ({ label, value: values[at] ?? 0 }));
}
