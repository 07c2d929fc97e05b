import { linking } from '@/platform/linking';
import type { MapApp, Store } from './useOpenMaps';

/** The sheet has a title alone. */
export const question = undefined;

/** The apps that can lead to a store; an iPhone always has its own. */
export async function findMapApps({ coordinates, query }: Store): Promise<MapApp[]> {
  const waze = { name: 'Waze', url: `waze://?ll=${coordinates}&navigate=yes` };
  const google = { name: 'Google Maps', url: `comgooglemaps://?q=${query}` };
  const hasWaze = await linking.canOpen(waze.url);
  const hasGoogle = await linking.canOpen(google.url);
  return [
    ...(hasGoogle ? [google] : []),
    ...(hasWaze ? [waze] : []),
    { name: 'Apple Maps', url: `http://maps.apple.com/?ll=${coordinates}&q=${query}` },
  ];
}
