import { type RefObject, useRef } from 'react';
import type { MapHandle, Region } from '@/platform/map';

/** The details of a pin cover the map's lower half: moves the pin above them, and the map back. */
export function useRoomForDetails(map: RefObject<MapHandle | null>, region: Region) {
  const moved = useRef<{ from: Region; latitude: number }>(undefined);

  /** Where the map is by the user's own wish. */
  function wantedRegion(): Region {
    const { from, latitude = 0 } = moved.current ?? {};
    const isStillThere = Math.abs(region.latitude - latitude) < region.latitudeDelta / 100;
    return from && isStillThere ? from : region;
  }

  return {
    wantedRegion,
    makeRoom(pinLatitude: number) {
      if (pinLatitude > region.latitude) return;
      const latitude = pinLatitude - region.latitudeDelta / 10;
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
