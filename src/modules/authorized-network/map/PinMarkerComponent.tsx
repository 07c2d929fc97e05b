import { memo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { MapPin } from '@/platform/map';
import { theme } from '@/theme';
import { titled } from '../texts';
import type { Placed } from './visibleEstablishments';

export type PinPictures = { normal: ImageSourcePropType; selected: ImageSourcePropType };

interface PinProps extends Pick<Placed, 'id' | 'latitude' | 'longitude' | 'tradeName'> {
  /** A pin has no room here. */
  isDot: boolean;
  isSelected: boolean;
  pictures: PinPictures;
  /** Always the same function. */
  onPress: (id: string) => void;
}

export const PinMarkerComponent = memo(function PinMarkerComponent({
  id,
  latitude,
  longitude,
  tradeName,
  isDot,
  isSelected,
  pictures,
  onPress,
}: PinProps) {
  const look = isSelected ? styles.selected : isDot ? styles.around : styles.normal;
  return (
    <MapPin
      // Phones keep a picture of the pin that they don't renew for this.
      key={String(isDot)}
      latitude={latitude}
      longitude={longitude}
      accessibilityLabel={titled(tradeName)}
      height={look.height}
      selected={isSelected}
      onPress={() => onPress(id)}
    >
      {isDot && !isSelected ? (
        <View style={look}>
          <View style={styles.dot} />
        </View>
      ) : (
        <Image source={isSelected ? pictures.selected : pictures.normal} style={look} />
      )}
    </MapPin>
  );
});

const { palette } = theme.v2;

const styles = StyleSheet.create({
  normal: { width: 30, height: 37 },
  selected: { width: 45, height: 55 },
  around: { width: 24, height: 24, alignItems: 'center', justifyContent: 'flex-end' },
  dot: {
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: palette.neutral.white,
    backgroundColor: palette.primaryVorna.key,
  },
});
