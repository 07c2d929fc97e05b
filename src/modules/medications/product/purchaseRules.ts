import type { Product, ProductRules } from '@/records/product';

/** What decides on a purchase: the card's rules, the company's, and whether there is a prescription. */
export type Purchase = Pick<
  ProductRules,
  'canBuy' | 'mustHavePrescription' | 'allowance' | 'allowanceWithoutPrescription'
> & {
  readonly productLPM?: Product['productLPM'];
  /** The user has a prescription, or pretends to. */
  readonly withReceipt: boolean;
  /** The company pays a part; without it there is the product's discount alone. */
  readonly hasCopaymentBenefit: boolean;
  /** The company has parameters of its own. */
  readonly isMassified: boolean;
};

const lacksPrescription = ({ mustHavePrescription, withReceipt }: Purchase) =>
  Boolean(mustHavePrescription) && !withReceipt;

/** Whether the card buys the product, in a sentence. */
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
  /** Percent of the price that the user does not pay. */
  covered: number;
  /** Who or what covers it. */
  coveredBy: 'pagos pela empresa' | 'Desconto';
  /** The rest, unrounded. */
  own: number;
}

/** How the price splits; nothing where the card buys nothing, or nothing is known of a discount. */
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

/** The company's products are marked only for a purchase with prescription. */
export const showsCompanyMarks = ({ isMassified, canBuy, withReceipt }: Purchase) =>
  isMassified && Boolean(canBuy) && withReceipt;
