/*
 * Takes a press on a store to a maps app: it logs the press, collects the possible links, lets the
 * user pick one by name and opens it. A failed search for apps or a link that doesn't open ends in
 * an alert.
 */
import { showAlert } from '@/platform/alert';
import { choose } from '@/platform/choose';
import { linking } from '@/platform/linking';
import { logAnalyticsNetwork } from './logAnalyticsNetwork';
import { findMapApps, question } from './mapApps';

/**
 * The name is both the label of the option and the key that finds the link again, so names in one
 * list must differ.
 */
export type MapApp = { name: string; url: string };

/** A store's place and name as the links of maps apps need them. */
export type Store = { coordinates: string; query: string };

/** Lets the user choose the app that shows the way to a store. */
export const useOpenMaps = (userId?: string | null) => ({
  async handleOpenMaps(latitude: number, longitude: number, name?: string): Promise<void> {
    logAnalyticsNetwork('click_rede_parceira', { user_id: userId ?? '', nome_rede: name ?? '' });
    const coordinates = `${latitude},${longitude}`;
    // Encoded because it becomes part of a link: "Drogaria Sao Paulo" turns into
    // "Drogaria%20Sao%20Paulo". Without a name the coordinates are searched for.
    const query = name ? encodeURIComponent(name) : coordinates;

    const apps = await findMapApps({ coordinates, query }).catch(() => undefined);
    if (!apps) {
      return showAlert('Erro ao abrir o mapa', 'Não foi possível abrir o aplicativo de mapas.');
    }
    const chosen = await choose({
      title: 'Abrir com...',
      message: question,
      options: apps.map((app) => app.name),
      cancel: 'Cancelar',
    });
    const app = apps.find((one) => one.name === chosen);
    // An answer that matches no app's name, as after a cancellation, opens nothing.
    if (!app) return;
    if (!(await linking.open(app.url)))
      await showAlert('Erro', 'Não foi possível abrir o aplicativo selecionado.');
  },
});
