import { type RefObject, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import type { MapHandle, Region } from '@/platform/map';

/** Moves the map so that the details don't cover their pin, and back when they are closed. */
export function useRoomForDetails(map: RefObject<MapHandle | null>, region: Region) {
  const { width } = useWindowDimensions();
  const moved = useRef<{ from: Region; latitude: number }>(undefined);

  /** The region that the user has chosen, without the move that made room for the details. */
  function wantedRegion(): Region {
    const { from, latitude = 0 } = moved.current ?? {};
    const isStillThere = Math.abs(region.latitude - latitude) < region.latitudeDelta / 100;
    return from && isStillThere ? from : region;
  }

  return {
    wantedRegion,
    /** `details` is the height of the details in pixels. */
    makeRoom(pinLatitude: number, details: number) {
      const { latitudeDelta, longitudeDelta } = region;
      const narrowing = Math.cos((region.latitude * Math.PI) / 180);
      const height = (width * latitudeDelta) / (longitudeDelta * narrowing);
      // `free` and `pin` are measured from the map's top, as shares of its height.
      const free = Math.max(0.2, 1 - details / height);
      const pin = 0.5 - (pinLatitude - region.latitude) / latitudeDelta;
      if (pin > free / 4 && pin < free) return;
      const latitude = pinLatitude - (0.5 - free * 0.75) * latitudeDelta;
      moved.current = { from: wantedRegion(), latitude };
      map.current?.centerOn({ latitude, longitude: region.longitude });
    },
    moveBack() {
      const wanted = wantedRegion();
      if (wanted !== region) map.current?.centerOn(wanted);
      moved.current = undefined;
    },
  };
}
