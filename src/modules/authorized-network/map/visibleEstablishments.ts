import type { Region } from '@/platform/map';
import type { Establishment } from '@/records/establishment';

export type Placed = Establishment & { id: string; latitude: number; longitude: number };

/**
 * The establishments that become pins: those within the region and a margin around it, so that a
 * small move of the map shows no gap.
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
