/*
 * Draws one pin, with a larger picture while it is selected, and hands its id to `onPress`. Since
 * `memo` compares props one by one, moving the map skips pins already drawn, and choosing another
 * pin redraws just the old and the new one.
 */
import { memo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { MapPin } from '@/platform/map';
import { titled } from '../texts';
import type { Placed } from './visibleEstablishments';

export type PinPictures = { normal: ImageSourcePropType; selected: ImageSourcePropType };

interface PinProps extends Pick<Placed, 'id' | 'latitude' | 'longitude' | 'tradeName'> {
  isSelected: boolean;
  pictures: PinPictures;
  /** Has to stay the same function, otherwise the pin is drawn again. */
  onPress: (id: string) => void;
}

export const PinMarkerComponent = memo(function PinMarkerComponent({
  id,
  latitude,
  longitude,
  tradeName,
  isSelected,
  pictures,
  onPress,
}: PinProps) {
  // One style sets both the picture's size and the marker's height, 37 or 55, so the two can't
  // drift apart.
  const look = isSelected ? styles.selected : styles.normal;
  return (
    <MapPin
      latitude={latitude}
      longitude={longitude}
      accessibilityLabel={titled(tradeName)}
      height={look.height}
      selected={isSelected}
      onPress={() => onPress(id)}
    >
      <Image source={isSelected ? pictures.selected : pictures.normal} style={look} />
    </MapPin>
  );
});

const styles = StyleSheet.create({
  normal: { width: 30, height: 37 },
  selected: { width: 45, height: 55 },
});
