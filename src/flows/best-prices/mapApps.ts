import { linking } from '@/platform/linking';
import type { MapApp, Store } from './useOpenMaps';

/** The text above the choice. */
export const question = 'Escolha o aplicativo de navegação:';

/** The apps that can show the way to a store. */
export async function findMapApps({ coordinates, query }: Store): Promise<MapApp[]> {
  const waze = { name: 'Waze', url: `waze://?ll=${coordinates}&navigate=yes` };
  const geo = `geo:${coordinates}?q=${query}`;
  const apps: MapApp[] = [];
  if (await linking.canOpen(waze.url)) apps.push(waze);
  if (await linking.canOpen(geo)) apps.push({ name: 'Google Maps', url: geo });
  return apps.length > 0 ? apps : [{ name: 'Outro app de mapas', url: geo }];
}
