import { useMemo } from 'react';
import type { Region } from '@/platform/map';
import type { Establishment } from '@/records/establishment';
import { PinMarkerComponent, type PinPictures } from './PinMarkerComponent';
import { visibleEstablishments } from './visibleEstablishments';

interface NetworkPinsProps {
  establishments: readonly Establishment[];
  region: Region;
  selected: Establishment | undefined;
  pictures: PinPictures;
  /** Has to stay the same function, otherwise all pins are drawn again. */
  onPress: (id: string) => void;
}

/** Draws a pin for each establishment in the shown part of the map. */
export const NetworkPins = ({
  establishments,
  region,
  selected,
  pictures,
  onPress,
}: NetworkPinsProps) => {
  const places = useMemo(
    () => visibleEstablishments(establishments, region),
    [establishments, region],
  );
  return places.map(({ id, latitude, longitude, tradeName }) => (
    <PinMarkerComponent
      key={id}
      id={id}
      latitude={latitude}
      longitude={longitude}
      tradeName={tradeName}
      isSelected={id === selected?.id}
      pictures={pictures}
      onPress={onPress}
    />
  ));
};
