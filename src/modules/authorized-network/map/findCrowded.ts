import type { Region } from '@/platform/map';
import type { Placed } from './visibleEstablishments';

/** Nearer to one another than this, in pixels, two pins can't be told apart. */
const APART = { x: 24, y: 28 };

/**
 * Ids of the establishments that would lie on the pin of one before them. They become dots, so that
 * pins can be read and pressed however many there are; coming closer takes them apart.
 */
export function findCrowded(
  places: readonly Placed[],
  { latitude, longitudeDelta }: Region,
  /** Of the map, in pixels. */
  width: number,
): ReadonlySet<string> {
  const across = width / longitudeDelta;
  const down = across / Math.cos((latitude * Math.PI) / 180);
  const pins: Placed[] = [];
  const crowded = new Set<string>();
  for (const place of places) {
    const isCovered = pins.some(
      (pin) =>
        Math.abs(pin.longitude - place.longitude) * across < APART.x &&
        Math.abs(pin.latitude - place.latitude) * down < APART.y,
    );
    if (isCovered) crowded.add(place.id);
    else pins.push(place);
  }
  return crowded;
}
