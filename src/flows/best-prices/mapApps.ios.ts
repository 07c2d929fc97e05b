import { linking } from '@/platform/linking';
import type { MapApp, Store } from './useOpenMaps';

/** The sheet of iPhones has only a title. */
export const question = undefined;

/** The installed apps that can show the way to a store. Every iPhone has its own maps app. */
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
