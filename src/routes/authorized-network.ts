import type { ParamsOf } from './params';

export const AUTHORIZED_NETWORK_SCREEN = {
  MAP: 'authorized-network/map',
  FAVORITES: 'authorized-network/favorites',
  CLOSE_TO_ME: 'authorized-network/close-to-me',
  SEARCH: 'authorized-network/search',
  MAP_VORNA: 'authorized-network/map-vorna',
  FAVORITES_VORNA: 'authorized-network/favorites-vorna',
  CLOSE_TO_ME_VORNA: 'authorized-network/close-to-me-vorna',
  SEARCH_VORNA: 'authorized-network/search-vorna',
} as const;

export type AuthorizedNetworkParams = ParamsOf<typeof AUTHORIZED_NETWORK_SCREEN>;
