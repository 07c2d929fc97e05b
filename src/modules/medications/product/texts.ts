import type { ParsedProduct, Product } from '@/records/product';

type MinimumDiscount = Product['productLPM'];

/** The product's own minimum discount is shown only if it is at least this high. */
const NAMED_FROM = 11;

const namedDiscount = (lpm: MinimumDiscount) => {
  const discount = lpm?.discount ?? 0;
  return discount < NAMED_FROM ? undefined : discount;
};

/** The text for the minimum discount in the old interface. */
export const discountText = (lpm: MinimumDiscount) =>
  `Desconto mínimo Tavelmira: ${namedDiscount(lpm) ?? '8 à 10'}%`;

/** The text for the minimum discount in a list of the new interface. The details have another text. */
export const discountTextOfRow = (lpm: MinimumDiscount) => {
  const discount = namedDiscount(lpm);
  return discount ? `Desconto mínimo de ${discount}%` : 'Desconto mínimo 8 à 10%';
};

export const discountTextOfDetails = (lpm: MinimumDiscount) =>
  `Desconto mínimo de ${namedDiscount(lpm) ?? '8 à 10'}%`;

/** Writes the abbreviations of a pack's description in full, for screen readers. */
const readablePack = (text: string | null | undefined) =>
  (text ?? '').replaceAll('c/', ' com ').replace(' emb.', ' embalagem ');

export const formatReadablePackage = (text?: string | null) =>
  readablePack(text).replace('emb.', ' embalagem ');

/** The text that screen readers say for a product in a list. */
export const spokenProduct = ({ title, industry, subTitle }: ParsedProduct) => {
  const name = [
    `Produto ${title?.toLowerCase() ?? ''}`.trim(),
    industry && `da indústria ${industry}`,
  ];
  return `${name.filter(Boolean).join(', ')}. ${readablePack(subTitle)}.`;
};

export const isPreferred = ({ benefits }: Pick<ParsedProduct, 'benefits'>) =>
  Boolean(benefits?.active);

/** The text that screen readers say for the mark of the preferred list. */
export const spokenPreference = (isOnList: boolean, discount: string) =>
  isOnList
    ? `Ativado. Produto dentro da lista tavelmira e ${discount}`
    : `Desativado. Produto fora da lista tavelmira e ${discount}`;

/** The text that screen readers say for a product's details. It also names parts that some companies hide. */
export const spokenDetails = (product: ParsedProduct, discount: string) => {
  const { title, industry, subTitle } = product;
  const place = isPreferred(product) ? 'Dentro da Lista Tavelmira' : 'Fora da lista Tavelmira';
  const pack = formatReadablePackage(subTitle);
  return `Produto ${title ?? ''}, da empresa ${industry ?? ''}, ${pack}. Produto ${place}. ${discount}.`;
};
