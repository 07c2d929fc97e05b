import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import type { Region } from '@/platform/map';
import type { Establishment } from '@/records/establishment';
import { findCrowded } from './findCrowded';
import { PinMarkerComponent, type PinPictures } from './PinMarkerComponent';
import { visibleEstablishments } from './visibleEstablishments';

interface NetworkPinsProps {
  establishments: readonly Establishment[];
  region: Region;
  selected: Establishment | undefined;
  pictures: PinPictures;
  /** Always the same function. */
  onPress: (id: string) => void;
}

/** A pin for each establishment that the map shows. */
export const NetworkPins = ({
  establishments,
  region,
  selected,
  pictures,
  onPress,
}: NetworkPinsProps) => {
  const { width } = useWindowDimensions();
  const [places, crowded] = useMemo(() => {
    const visible = visibleEstablishments(establishments, region);
    return [visible, findCrowded(visible, region, width)];
  }, [establishments, region, width]);

  return places.map(({ id, latitude, longitude, tradeName }) => (
    <PinMarkerComponent
      key={id}
      id={id}
      latitude={latitude}
      longitude={longitude}
      tradeName={tradeName}
      isDot={crowded.has(id)}
      isSelected={id === selected?.id}
      pictures={pictures}
      onPress={onPress}
    />
  ));
};
