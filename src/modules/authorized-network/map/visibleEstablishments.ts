import type { Region } from '@/platform/map';
import type { Establishment } from '@/records/establishment';

export type Placed = Establishment & { id: string; latitude: number; longitude: number };

/**
 * Gives the establishments that get a pin. These are the ones in the region and in a margin around it, so
 * that no pins are missing when the map moves a little.
 */
export function visibleEstablishments(
  establishments: readonly Establishment[],
  region: Region,
  margin = 0.25,
): Placed[] {
  const placed = establishments.filter(isPlaced);
  const { latitudeDelta, longitudeDelta } = region;
  if (!latitudeDelta || !longitudeDelta) return placed;
  const height = latitudeDelta * (0.5 + margin);
  const width = longitudeDelta * (0.5 + margin);
  return placed.filter(
    ({ latitude, longitude }) =>
      Math.abs(latitude - region.latitude) <= height &&
      Math.abs(longitude - region.longitude) <= width,
  );
}

const isPlaced = (establishment: Establishment): establishment is Placed =>
  Boolean(establishment.id) &&
  typeof establishment.latitude === 'number' &&
  typeof establishment.longitude === 'number';
