import type { Given } from './given';

/** A card's rules for one product. */
type PurchaseInfo = Given<{
  allowedToBuy: boolean;
  mustHavePrescription: boolean;
  /** Percent of the price that the company pays for a purchase with prescription. */
  allowance: number;
  allowanceWithoutPrescription: number;
  /** What the rules say about the disease's code. */
  CID: string;
}>;

/** A medicine of the catalogue. */
export type Product = Given<{
  id: string;
  name: string;
  /** Strength and pack. */
  description: string;
  isGeneric: boolean;
  /** The product's minimum discount, in percent. */
  productLPM: Given<{ id: string; discount: number }>;
  industry: Given<{ id: string; name: string }>;
  /** Active for a product on the preferred list. */
  benefits: Given<{ active: boolean }>;
  /** Its bar code. */
  ean: Given<{ code: string }>;
  bookmark: Given<{ isBookmarked: boolean }>;
  /** Null when the gateway could not evaluate the rules; absent when it was not asked. */
  purchaseInfo: PurchaseInfo;
}>;

/** What lists and details show of a product. */
export type ParsedProduct = {
  readonly id: Product['id'];
  readonly title: Product['name'];
  readonly isGeneric: boolean;
  readonly subTitle: Product['description'];
  readonly industry?: string | null;
  /** One of the favourites. */
  readonly selected: boolean;
  readonly benefits: Product['benefits'];
  readonly product: Product;
} & ProductRules;

/** What the card's rules say, as far as they are known. */
export type ProductRules = {
  readonly allowance?: PurchaseInfo['allowance'];
  readonly allowanceWithoutPrescription?: PurchaseInfo['allowanceWithoutPrescription'];
  readonly CID?: PurchaseInfo['CID'];
  readonly canBuy?: PurchaseInfo['allowedToBuy'];
  readonly mustHavePrescription?: PurchaseInfo['mustHavePrescription'];
  /** The rules are known. */
  readonly apiRulesIsOnline: boolean;
};
