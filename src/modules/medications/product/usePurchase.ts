/*
 * Joins the product's rules, the chosen kind of purchase and the company's parameters for the
 * functions in `purchaseRules.ts`.
 */
import { useCompanyRulesByAppBenefits } from '@/services/beneficiary';
import type { ProductDetailsProps } from './props';
import type { Purchase } from './purchaseRules';

/** Gives the data that decide on the purchase of a product. */
export function usePurchase({
  product,
  withReceipt,
}: Pick<ProductDetailsProps, 'product' | 'withReceipt'>): Purchase {
  const { companyFirebaseParameters: parameters } = useCompanyRulesByAppBenefits();
  // Without parameters, the company counts as paying a share. With them, their flag decides, and a
  // missing flag means no.
  return {
    ...product,
    productLPM: product.product.productLPM,
    withReceipt,
    hasCopaymentBenefit: parameters ? Boolean(parameters.isCopaymentBenefitEnabled) : true,
    isMassified: Boolean(parameters),
  };
}
