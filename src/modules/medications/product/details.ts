import type { ParsedProduct } from '@/records/product';
import { useCompanyRulesByAppBenefits } from '@/services/beneficiary';
import type { Purchase } from './purchaseRules';

/** What both interfaces' details need of the screen that shows them. */
export interface ProductDetailsProps {
  product: ParsedProduct;
  /** The card's rules are on their way. */
  loadingDetail?: boolean;
  /** The user simulates a purchase with prescription. */
  withReceipt: boolean;
  setWithReceipt: (withReceipt: boolean) => void;
  onBookmarkedPress: (productId: string) => void;
  /** Asks for the card's rules again, where there is somebody to ask. */
  retry?: () => void;
  /** The user is done with the product. */
  close: () => void;
  /** Closes the details on the way to another screen. */
  closeBottomSheet: () => void;
}

/** All that decides on the purchase of the product. */
export function usePurchase({
  product,
  withReceipt,
}: Pick<ProductDetailsProps, 'product' | 'withReceipt'>): Purchase {
  const { companyFirebaseParameters: parameters } = useCompanyRulesByAppBenefits();
  return {
    ...product,
    productLPM: product.product.productLPM,
    withReceipt,
    hasCopaymentBenefit: parameters ? Boolean(parameters.isCopaymentBenefitEnabled) : true,
    isMassified: Boolean(parameters),
  };
}
