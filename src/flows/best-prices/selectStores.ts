import type { Establishment, NearbyPharmacy } from '@/records/establishment';
import { isChainAllowed } from './chainRules';
import { haversineKm } from './haversineKm';
import { normalizeBrand } from './normalizeBrand';
import { toTitleCase } from './toTitleCase';

/** The chains with the best prices, written as the gateway does. */
const PARTNER_CHAINS = new Set([
  'DROGARIA VENANCIO',
  'DROGARIAS PACHECO',
  'DROGARIA SAO JOAO',
  'DROGARIA SAO PAULO',
  'DROGAL',
  'PAGUE MENOS',
  'PANVEL',
  'FARMACIA INDIANA',
]);

const MOST_KILOMETRES = 25;
const MOST_OF_A_CHAIN = 4;
const MOST_STORES = 25;

type Point = { latitude: number; longitude: number };

/** Selects the stores of partner chains near a position, the nearest first. */
export function selectStores(
  establishments: readonly Establishment[],
  position: Point,
): NearbyPharmacy[] {
  const stores = establishments
    .filter(({ tradeName }) => PARTNER_CHAINS.has((tradeName ?? '').toUpperCase()))
    .filter(({ tradeName }) => isChainAllowed(tradeName ?? '', position))
    .map(({ id, tradeName, address, ...place }) => {
      const latitude = toNumber(place.latitude);
      const longitude = toNumber(place.longitude);
      const distance = haversineKm(position.latitude, position.longitude, latitude, longitude);
      const name = toTitleCase(tradeName);
      return { id, name, address: toTitleCase(address), distance, latitude, longitude };
    })
    .filter(({ distance }) => distance <= MOST_KILOMETRES);

  const byDistance = withoutTwins(stores).sort((one, other) => one.distance - other.distance);
  const counts = new Map<string, number>();
  return byDistance
    .filter(({ name }) => {
      const chain = normalizeBrand(name);
      const count = counts.get(chain) ?? 0;
      counts.set(chain, count + 1);
      return count < MOST_OF_A_CHAIN;
    })
    .slice(0, MOST_STORES);
}

/** Removes stores that are registered twice: with the same place or the same address. */
function withoutTwins(stores: readonly NearbyPharmacy[]): NearbyPharmacy[] {
  const seen = new Set<string>();
  return stores.filter(({ latitude, longitude, address }) => {
    const keys = [`${latitude},${longitude}`, address.toUpperCase()].filter(Boolean);
    if (keys.some((key) => seen.has(key))) return false;
    for (const key of keys) seen.add(key);
    return true;
  });
}

/** Reads a number. Gives 0 if it is unreadable; as a coordinate, that is far from everybody. */
function toNumber(value: unknown): number {
  const number = typeof value === 'number' ? value : Number.parseFloat(String(value ?? 0));
  return Number.isFinite(number) ? number : 0;
}
