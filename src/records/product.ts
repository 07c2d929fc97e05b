import type { Given } from './given';

/** A card's rules for one product. */
type PurchaseInfo = Given<{
  allowedToBuy: boolean;
  mustHavePrescription: boolean;
  /** How many percent of the price the company pays if there is a prescription. */
  allowance: number;
  allowanceWithoutPrescription: number;
  /** What the rules say about the code of the disease on a prescription. */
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
  /** `active` is true for products of the preferred list. */
  benefits: Given<{ active: boolean }>;
  /** The bar code. */
  ean: Given<{ code: string }>;
  bookmark: Given<{ isBookmarked: boolean }>;
  /** Null if the gateway could not apply the rules; missing if the app didn't ask for them. */
  purchaseInfo: PurchaseInfo;
}>;

/** The data of a product that lists and details show. */
export type ParsedProduct = {
  readonly id: Product['id'];
  readonly title: Product['name'];
  readonly isGeneric: boolean;
  readonly subTitle: Product['description'];
  readonly industry?: string | null;
  /** Whether the product is a favourite. */
  readonly selected: boolean;
  readonly benefits: Product['benefits'];
  readonly product: Product;
} & ProductRules;

/** The card's rules for the product. All but `apiRulesIsOnline` are missing if they are not known. */
export type ProductRules = {
  readonly allowance?: PurchaseInfo['allowance'];
  readonly allowanceWithoutPrescription?: PurchaseInfo['allowanceWithoutPrescription'];
  readonly CID?: PurchaseInfo['CID'];
  readonly canBuy?: PurchaseInfo['allowedToBuy'];
  readonly mustHavePrescription?: PurchaseInfo['mustHavePrescription'];
  /** Whether the rules are known. */
  readonly apiRulesIsOnline: boolean;
};
