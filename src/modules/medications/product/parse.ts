/*
 * Turns the answers of product searches and of the favourites into the flat records that the lists
 * show. Each of the two entry functions unwraps its own form of answer and passes the products to
 * `parseAll`, with the screen and function to name in a report. `parseAll` skips empty entries,
 * reports missing rules and builds the records.
 */
import type { ParsedProduct, Product, ProductRules } from '@/records/product';
import type { ResultOf } from '@/services/graphql/schemas';
import { apiRulesNotWork } from '../events';
import type {
  QUERY_FIND_BENEFICIARY_BOOKMARKS,
  QUERY_FIND_PRODUCT,
  QUERY_FIND_PRODUCT_WITH_RULES,
} from './documents';

type FoundProducts = ResultOf<typeof QUERY_FIND_PRODUCT | typeof QUERY_FIND_PRODUCT_WITH_RULES>;
type Bookmarks = ResultOf<typeof QUERY_FIND_BENEFICIARY_BOOKMARKS>;

/** Gives the products of a search's answer, in the same order. */
export function formatProductsParsed(result?: FoundProducts | null): ParsedProduct[] {
  // A gap at any level of the answer, from the result to the edges, gives an empty list instead of
  // an error.
  const products: (Product | null | undefined)[] =
    result?.Products_products?.edges?.map((edge) => edge?.node) ?? [];
  return parseAll(products, { screen: 'Search', trigger: 'formatProductsParsed' });
}

/** Gives the favourites, in the order of the answer. */
export function formatFavoriteProductsParsed(result?: Bookmarks | null): ParsedProduct[] {
  const products: readonly (Product | null)[] = result?.Products_beneficiaryBookmarks ?? [];
  const from = { screen: 'FavoriteMedication', trigger: 'formatFavoriteProductsParsed' };
  return parseAll(products, from);
}

function parseAll(
  products: readonly (Product | null | undefined)[],
  from: { screen: string; trigger: string },
): ParsedProduct[] {
  return products.flatMap((product) => {
    if (!product) return [];
    // Only null counts as missing rules. Undefined means that the request didn't ask for them, so
    // a looser check would report every product of a search without rules. The product is kept in
    // both cases.
    if (product.purchaseInfo === null) {
      apiRulesNotWork({ ...from, productId: product.id, apiRules: 'Não funcionou' });
    }
    return parse(product);
  });
}

/**
 * The unchanged product stays in `product`, because `usePurchase` reads `productLPM` from there.
 */
const parse = (product: Product): ParsedProduct => ({
  id: product.id,
  title: product.name,
  isGeneric: product.isGeneric ?? false,
  subTitle: product.description,
  industry: product.industry?.name,
  selected: product.bookmark?.isBookmarked ?? false,
  benefits: product.benefits,
  product,
  ...rulesOf(product),
});

/** Gives the card's rules for a product. */
export const rulesOf = ({ purchaseInfo }: Product): ProductRules => ({
  allowance: purchaseInfo?.allowance,
  allowanceWithoutPrescription: purchaseInfo?.allowanceWithoutPrescription,
  CID: purchaseInfo?.CID,
  canBuy: purchaseInfo?.allowedToBuy,
  mustHavePrescription: purchaseInfo?.mustHavePrescription,
  apiRulesIsOnline: Boolean(purchaseInfo),
});
