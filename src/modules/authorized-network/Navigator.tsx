import { lazyScreen, signedInStack } from '@/flows/stack';
import type { AuthorizedNetworkParams } from '@/routes/authorized-network';

/** Shows where the pharmacy benefit is accepted. Four screens have the old interface, four the new one. */
export const AuthorizedNetworkNavigator = signedInStack<AuthorizedNetworkParams>({
  screens: {
    'authorized-network/map': lazyScreen(() => import('./map/MapScreen'), 'MapScreen'),
    'authorized-network/favorites': lazyScreen(() => import('./favourites/Favorites'), 'Favorites'),
    'authorized-network/close-to-me': lazyScreen(
      () => import('./lists/CloseToMeScreen'),
      'CloseToMeScreen',
    ),
    'authorized-network/search': lazyScreen(() => import('./search/SearchScreen'), 'SearchScreen'),
    'authorized-network/map-vorna': lazyScreen(
      () => import('./map/MapVornaScreen'),
      'MapVornaScreen',
    ),
    'authorized-network/favorites-vorna': lazyScreen(
      () => import('./favourites/FavoritesVornaScreen'),
      'FavoritesVornaScreen',
    ),
    'authorized-network/close-to-me-vorna': lazyScreen(
      () => import('./lists/CloseToMeVornaScreen'),
      'CloseToMeVornaScreen',
    ),
    'authorized-network/search-vorna': lazyScreen(
      () => import('./search/SearchVornaScreen'),
      'SearchVornaScreen',
    ),
  },
});
