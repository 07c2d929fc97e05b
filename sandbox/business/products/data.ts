import { worldData } from '../../world';
import { type Group, medicines } from './medicines';

/** A product as the gateway gives it, without the fields that depend on the request. */
interface CatalogueProduct {
  id: string;
  name: string;
  description: string;
  isGeneric: boolean | null;
  isLPM: boolean;
  eanInformation: { codeEan: string; active: boolean } | null;
  activePrinciple: { id: string; active: boolean; name: string };
  productLPM: { id: string; discount: number } | null;
  industry: { id: string; name: string } | null;
  benefits: { active: boolean } | null;
  ean: { code: string } | null;
}

export interface Listed {
  product: CatalogueProduct;
  group: Group;
}

const makers = [
  'Laboratório Jatiúca',
  'Serrabela Genéricos',
  'Orvalina Farmacêutica',
  'Tuiuva Química e Farmacêutica do Brasil',
  'Maré Alta Genéricos',
].map((name, at) => ({ id: String(301 + at), name }));

/** Minimum discounts in percent. Undefined stands for a product without such a record. */
const discounts = [18, 8, 32, undefined, 12.5, 10.5, 45, 25, 11];

/** Each pack with its brand name, and as a generic from one or two other makers. */
export const catalogue: readonly Listed[] = medicines.flatMap(
  ({ substance, brand, packs, group }, line) =>
    packs.flatMap((pack, at) => {
      const turn = line + at;
      const copies = turn % 3 === 2 ? [1] : [1, 2];
      return [0, ...copies].map((copy): Listed => {
        const number = line * 20 + at * 3 + copy;
        const maker = makers[(line + copy * 2) % makers.length];
        const discount = discounts[(turn * 2 + copy) % discounts.length];
        const code = withCheckDigit(`789${maker?.id}${String(number).padStart(6, '0')}`);
        return {
          group,
          product: {
            id: String(40_000 + number),
            name: (copy === 0 ? brand : substance).toUpperCase(),
            description: pack,
            isGeneric: copy === 0 ? null : true,
            isLPM: discount !== undefined,
            eanInformation: { codeEan: code, active: true },
            activePrinciple: { id: String(900 + line), active: true, name: substance },
            productLPM: discount === undefined ? null : { id: String(70_000 + number), discount },
            industry: maker ?? null,
            benefits: group === 'excluded' ? null : { active: (turn + copy) % 3 === 0 },
            ean: { code },
          },
        };
      });
    }),
);

/** Adds the check digit to the twelve digits of a bar code. */
function withCheckDigit(digits: string): string {
  const sum = [...digits].reduce((all, digit, at) => all + Number(digit) * (at % 2 ? 3 : 1), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

/** The ids of favourite products by beneficiary, the oldest first. */
export const bookmarksOf = worldData(
  () =>
    new Map<string, Set<string>>([
      // Ana has many favourites of all kinds, Carlos has one, and all others have none.
      [
        '20101',
        new Set(favourites('LOSAJARA', 'GLICOVETA', 'AMOXIBRISA', 'MINOXIVELA', 'SEMAGLIMA')),
      ],
      ['20201', new Set(favourites('DIPIRELA'))],
    ]),
);

const favourites = (...names: string[]) =>
  names.flatMap((name) => catalogue.find(({ product }) => product.name === name)?.product.id ?? []);
