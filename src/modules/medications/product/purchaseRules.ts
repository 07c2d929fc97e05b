import type { Product, ProductRules } from '@/records/product';

/** The data that decide whether the card can buy a product, and which part of the price it covers. */
export type Purchase = Pick<
  ProductRules,
  'canBuy' | 'mustHavePrescription' | 'allowance' | 'allowanceWithoutPrescription'
> & {
  readonly productLPM?: Product['productLPM'];
  /** Whether the purchase is shown with a prescription. */
  readonly withReceipt: boolean;
  /** Whether the company pays a part of the price. If not, only the product's discount counts. */
  readonly hasCopaymentBenefit: boolean;
  /** Whether the company has its own parameters. */
  readonly isMassified: boolean;
};

const lacksPrescription = ({ mustHavePrescription, withReceipt }: Purchase) =>
  Boolean(mustHavePrescription) && !withReceipt;

/** Gives the sentence that tells whether the card can buy the product. */
export function purchaseMessage(purchase: Purchase): { text: string; type: 'success' | 'cancel' } {
  if (!purchase.canBuy) {
    const text = 'Você não pode comprar esse produto usando o cartão da Tavelmira.';
    return { text, type: 'cancel' };
  }
  if (lacksPrescription(purchase)) {
    const text = 'Você não pode comprar esse produto sem apresentar receita médica.';
    return { text, type: 'cancel' };
  }
  const text = 'Você pode comprar esse produto usando o cartão da Tavelmira!';
  return { text, type: 'success' };
}

export const NOT_ALLOWED =
  'De acordo com a regra do seu benefício este produto não é permitido para compra usando cartão Tavelmira.';

interface PriceSplit {
  title: 'Co-participação' | 'Desconto';
  /** The part of the price that the user does not pay, in percent. */
  covered: number;
  /** The text that tells what covers this part. */
  coveredBy: 'pagos pela empresa' | 'Desconto';
  /** The user's part in percent, not rounded. */
  own: number;
}

/** Gives the parts of the price. Undefined if the card can't buy the product or the discount is unknown. */
export function priceSplit(purchase: Purchase): PriceSplit | undefined {
  const { hasCopaymentBenefit, isMassified, productLPM, withReceipt } = purchase;
  if (!purchase.canBuy || lacksPrescription(purchase)) return undefined;
  if (!hasCopaymentBenefit && !productLPM) return undefined;
  const allowance = withReceipt ? purchase.allowance : purchase.allowanceWithoutPrescription;
  const covered = Number(hasCopaymentBenefit ? allowance : productLPM?.discount) || 0;
  return {
    title: hasCopaymentBenefit ? 'Co-participação' : 'Desconto',
    covered,
    coveredBy: isMassified ? 'Desconto' : 'pagos pela empresa',
    own: 100 - covered,
  };
}

/** Whether to show marks such as "Lista Tavelmira". Only companies with their own parameters have them. */
export const showsCompanyMarks = ({ isMassified, canBuy, withReceipt }: Purchase) =>
  isMassified && Boolean(canBuy) && withReceipt;
