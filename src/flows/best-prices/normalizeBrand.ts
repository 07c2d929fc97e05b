import { withoutAccents } from '@/services/text';

/** Removes accents and double blanks, and writes the text in capitals. */
export const norm = (text: string): string =>
  withoutAccents(text).replace(/\s+/g, ' ').trim().toUpperCase();

const CHAINS: [beginning: RegExp, name: string][] = [
  [/^DROGARIAS? SAO PAULO/, 'DROGARIAS SAO PAULO'],
  [/^DROGARIAS? PACHECO/, 'DROGARIAS PACHECO'],
  [/^DROGARIAS? SAO JOAO/, 'DROGARIAS SAO JOAO'],
  [/^FARMACIAS? INDIANA/, 'FARMACIA INDIANA'],
  [/^DROGARIAS? VENANCIO/, 'DROGARIAS VENANCIO'],
  [/^PAGUE MENOS/, 'PAGUE MENOS'],
  [/^PANVEL/, 'PANVEL'],
  [/^DROGAL/, 'DROGAL'],
];

/** The chain of a store, whichever way its name is written. */
export function normalizeBrand(name: string): string {
  const brand = norm(name);
  return CHAINS.find(([beginning]) => beginning.test(brand))?.[1] ?? brand;
}
