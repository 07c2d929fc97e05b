import type { ParsedProduct, Product } from '@/records/product';

type MinimumDiscount = Product['productLPM'];

/** From here on the product's own minimum discount is named. */
const NAMED_FROM = 11;

const namedDiscount = (lpm: MinimumDiscount) => {
  const discount = lpm?.discount ?? 0;
  return discount < NAMED_FROM ? undefined : discount;
};

/** The minimum discount in the old interface. */
export const discountText = (lpm: MinimumDiscount) =>
  `Desconto mínimo Tavelmira: ${namedDiscount(lpm) ?? '8 à 10'}%`;

/** The same in a list of the new interface, which words it differently from the details. */
export const discountTextOfRow = (lpm: MinimumDiscount) => {
  const discount = namedDiscount(lpm);
  return discount ? `Desconto mínimo de ${discount}%` : 'Desconto mínimo 8 à 10%';
};

export const discountTextOfDetails = (lpm: MinimumDiscount) =>
  `Desconto mínimo de ${namedDiscount(lpm) ?? '8 à 10'}%`;

/** The pack as it is read out: its abbreviations in full. */
const readablePack = (text: string | null | undefined) =>
  (text ?? '').replaceAll('c/', ' com ').replace(' emb.', ' embalagem ');

export const formatReadablePackage = (text?: string | null) =>
  readablePack(text).replace('emb.', ' embalagem ');

/** How a row of a list is read out. */
export const spokenProduct = ({ title, industry, subTitle }: ParsedProduct) => {
  const name = [
    `Produto ${title?.toLowerCase() ?? ''}`.trim(),
    industry && `da indústria ${industry}`,
  ];
  return `${name.filter(Boolean).join(', ')}. ${readablePack(subTitle)}.`;
};

export const isPreferred = ({ benefits }: Pick<ParsedProduct, 'benefits'>) =>
  Boolean(benefits?.active);

/** How a row's mark of the preferred list is read out. */
export const spokenPreference = (isOnList: boolean, discount: string) =>
  isOnList
    ? `Ativado. Produto dentro da lista tavelmira e ${discount}`
    : `Desativado. Produto fora da lista tavelmira e ${discount}`;

/** The product as its details read it out; the company's own look may leave parts of it unseen. */
export const spokenDetails = (product: ParsedProduct, discount: string) => {
  const { title, industry, subTitle } = product;
  const place = isPreferred(product) ? 'Dentro da Lista Tavelmira' : 'Fora da lista Tavelmira';
  const pack = formatReadablePackage(subTitle);
  return `Produto ${title ?? ''}, da empresa ${industry ?? ''}, ${pack}. Produto ${place}. ${discount}.`;
};
