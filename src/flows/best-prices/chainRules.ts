import { norm } from './normalizeBrand';

/** A rectangle around each state. Where rectangles overlap, the first one counts. */
const UF_BOXES = [
  { uf: 'SP', latitude: [-25.5, -19.5], longitude: [-53.5, -44] },
  { uf: 'RJ', latitude: [-23.5, -20.5], longitude: [-44.9, -40.5] },
  { uf: 'ES', latitude: [-21.5, -17.5], longitude: [-41.5, -39] },
  { uf: 'MG', latitude: [-23.9, -14], longitude: [-51.5, -39.5] },
] as const;

type Uf = (typeof UF_BOXES)[number]['uf'];

const isWithin = (value: number, [from, to]: readonly [number, number]) =>
  value >= from && value <= to;

/** Roughly the state in which a point is. Knows only the states that the rules need. */
const estimateUF = (latitude: number, longitude: number): Uf | undefined =>
  UF_BOXES.find((box) => isWithin(latitude, box.latitude) && isWithin(longitude, box.longitude))
    ?.uf;

/** Two chains belong to the same company and share the states between them. */
const RULES: { chain: RegExp; states: readonly Uf[] }[] = [
  { chain: /\bDROGARIAS? PACHECO\b/, states: ['RJ', 'ES'] },
  { chain: /\bDROGARIAS? SAO PAULO\b/, states: ['SP'] },
];

/** Whether to show a chain's stores to people at this position. */
export function isChainAllowed(
  tradeName: string,
  { latitude, longitude }: { latitude: number; longitude: number },
): boolean {
  const uf = estimateUF(latitude, longitude);
  const rule = RULES.find(({ chain }) => chain.test(norm(tradeName)));
  return !uf || !rule || rule.states.includes(uf);
}
