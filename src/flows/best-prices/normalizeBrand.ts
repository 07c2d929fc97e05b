import { withoutAccents } from '@/services/text';

/** Without accents, in capitals, with single blanks. */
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

/** The chain that a store belongs to, however it writes the name. */
export function normalizeBrand(name: string): string {
  const brand = norm(name);
  return CHAINS.find(([beginning]) => beginning.test(brand))?.[1] ?? brand;
}
