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

/** What a map has found, and within how many kilometres, as "2". */
type CloseToMeParams = {
  establishments: readonly Establishment[];
  distanceInKm: string;
};

/** What to search for by name, and where. */
export type NetworkSearchParams = {
  useFilter: Partial<FilterChoice>;
  name: string;
  /** Absent while the map doesn't know where it is. */
  coordinates?: { latitude: number; longitude: number } | null;
};
