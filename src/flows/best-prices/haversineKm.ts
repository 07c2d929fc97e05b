/**
 * Measures along a sphere by the haversine formula, ignoring that the earth is slightly flattened.
 */
const EARTH_RADIUS = 6371;

const toRad = (degrees: number) => (degrees * Math.PI) / 180;

/** The distance between two points on the earth, in kilometres. */
export function haversineKm(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
): number {
  const north = Math.sin(toRad(latitude2 - latitude1) / 2) ** 2;
  const east = Math.sin(toRad(longitude2 - longitude1) / 2) ** 2;
  const a = north + Math.cos(toRad(latitude1)) * Math.cos(toRad(latitude2)) * east;
  // One degree of latitude alone gives `a` = 0.0000762 and a distance of about 111.19.
  return 2 * EARTH_RADIUS * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}
