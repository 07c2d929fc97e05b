import type { Establishment, FilterChoice } from '@/records/establishment';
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

export type AuthorizedNetworkParams = ParamsOf<
  typeof AUTHORIZED_NETWORK_SCREEN,
  {
    'authorized-network/close-to-me': CloseToMeParams | undefined;
    'authorized-network/close-to-me-vorna': CloseToMeParams | undefined;
    'authorized-network/search': NetworkSearchParams | undefined;
    'authorized-network/search-vorna': NetworkSearchParams | undefined;
  }
>;

/** The establishments that the map has found, and the search distance, such as "2". */
type CloseToMeParams = {
  establishments: readonly Establishment[];
  distanceInKm: string;
};

/** The name to search for, with the map's filter and place. */
export type NetworkSearchParams = {
  useFilter: Partial<FilterChoice>;
  name: string;
  /** Undefined until the map knows its place. */
  coordinates?: { latitude: number; longitude: number } | null;
};
