import type { Coordinates, Region } from '@/platform/map';
import type { FilterChoice } from '@/records/establishment';

/** The map begins in the centre of São Paulo until it knows the user's position. */
export const authorizedNetworkMapConfig = {
  initialRegion: {
    latitude: -23.55052,
    longitude: -46.633308,
    latitudeDelta: 0.0922,
    longitudeDelta: 0.0421,
  },
} satisfies { initialRegion: Region };

/** How far a search reaches, and how much the map then shows. Both are larger for the rarer types. */
export const searchArea = (filter: FilterChoice | undefined) =>
  filter?.isClinic || filter?.isHomeopathy || filter?.isChemist
    ? { distanceInKm: '15', latitudeDelta: 0.1922, longitudeDelta: 0.1421 }
    : { distanceInKm: '2', latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

export const shownRegion = (center: Coordinates, filter: FilterChoice | undefined): Region => {
  const { latitudeDelta, longitudeDelta } = searchArea(filter);
  return { ...center, latitudeDelta, longitudeDelta };
};
