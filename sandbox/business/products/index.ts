/*
 * Answers product searches, name suggestions and favourites from the fixed catalogue, comparing
 * names without accents or capitals. Products that are returned pass through node, which adds two
 * functions that take their own arguments and the request's context. Favourites are sets kept in
 * the world, and access to them goes through bookmarksFor, which first checks that the beneficiary
 * belongs to the family of the signed-in person.
 */
import { type Context, type Fields, GatewayError } from '../../graphql';
import { signedIn } from '../../services/accounts';
import type { Domain } from '../domain';
import { bookmarksOf, catalogue, type Listed } from './data';
import { rules } from './medicines';

interface Filter {
  ean?: string | null;
  name?: string | null;
  ids?: string[] | null;
  nameBetween?: boolean | null;
}

type BeneficiaryInput = { beneficiary?: { id?: string | null } | null };

/** The catalogue of medicines, what a card pays for each, and everybody's favourites. */
const fields: Fields = {
  Products_products({
    filter,
    pagination,
  }: {
    filter?: Filter | null;
    pagination?: { first?: number | null } | null;
  }) {
    const { ean, name, ids, nameBetween } = filter ?? {};
    // An empty text or list counts as not given, both here and in the conditions below. Without
    // this check such a filter would match the whole catalogue.
    if (!ean && !name && !ids?.length) {
      throw new GatewayError('ean, name or ids must be given', { statusCode: 400 });
    }
    const found = catalogue.filter(
      ({ product }) =>
        (!ean || product.ean?.code === ean) &&
        (!name || isFoundBy(name, product.name, nameBetween)) &&
        (!ids?.length || ids.includes(product.id)),
    );
    return { edges: found.slice(0, pagination?.first ?? 50).map((one) => ({ node: node(one) })) };
  },

  Products_suggestions({
    filter,
  }: {
    filter?: { term?: string | null; between?: boolean | null } | null;
  }) {
    const { term, between } = filter ?? {};
    if (!term) throw new GatewayError('term must be given', { statusCode: 400 });
    const names = catalogue
      .map(({ product }) => product.name)
      .filter((name) => isFoundBy(term, name, between));
    // Packs and generics share names, so the set reduces the three packs of LOSAJARA to one
    // suggestion. The sort goes by character code, which puts ÁCIDO ACETILSALICÍLICO after
    // VITAMINA C.
    return [...new Set(names)].sort().map((name) => ({ name }));
  },

  Products_beneficiaryBookmarks({ beneficiary }: BeneficiaryInput, context) {
    const kept = [...bookmarksFor(context, beneficiary?.id)];
    return kept.flatMap((id) => catalogue.filter(({ product }) => product.id === id).map(node));
  },

  Products_toggleBookmark(
    { beneficiary, productId }: BeneficiaryInput & { productId: string },
    context,
  ) {
    const kept = bookmarksFor(context, beneficiary?.id);
    const found = catalogue.find(({ product }) => product.id === productId);
    if (!found) throw new GatewayError('Product not found', { statusCode: 404 });
    // delete returns false when the id was not in the set, and only then is it added. A product
    // that is marked again therefore goes to the end of the order.
    if (!kept.delete(productId)) kept.add(productId);
    return { isBookmarked: kept.has(productId), product: node(found) };
  },
};

export const products: Domain = { fields };

/** A product with the fields that depend on the request. */
const node = ({ product, group }: Listed) => ({
  ...product,
  bookmark: ({ beneficiary }: BeneficiaryInput, context: Context) => ({
    isBookmarked: bookmarksFor(context, beneficiary?.id).has(product.id),
  }),
  purchaseInfo({ cardNumber }: { cardNumber?: string | null }, context: Context) {
    // A missing card number would match a member without an active card, since both sides are
    // undefined. That is why the next line tests cardNumber as well as holder.
    const holder = familyOf(context).find(({ activeCard }) => activeCard?.number === cardNumber);
    if (!cardNumber || !holder) throw forbidden();
    return rules[group];
  },
});

function bookmarksFor(context: Context, id: string | null | undefined): Set<string> {
  if (!familyOf(context).some((member) => member.id === id)) throw forbidden();
  // A new set is stored at once, so that what the caller adds to it is kept for later requests.
  const bookmarks = bookmarksOf(context.world);
  const kept = bookmarks.get(String(id)) ?? new Set();
  bookmarks.set(String(id), kept);
  return kept;
}

const familyOf = ({ world, claims }: Context) =>
  signedIn(world, claims).profiles.flatMap(({ beneficiary }) => [
    beneficiary,
    ...beneficiary.dependents,
  ]);

/** Whether the name has the text at the start of a word, or anywhere. Ignores accents and capitals. */
function isFoundBy(text: string, name: string, anywhere: boolean | null | undefined): boolean {
  const [term, all] = [plain(text), plain(name)];
  // The space before the term marks the start of a later word, and startsWith covers the first
  // one. So "potas" finds LOSARTANA POTÁSSICA, but "tana" finds it only with anywhere.
  return all.startsWith(term) || all.includes(anywhere ? term : ` ${term}`);
}

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

const forbidden = () => new GatewayError('Forbidden resource', { statusCode: 403 });
