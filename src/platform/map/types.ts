import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Coordinates = { latitude: number; longitude: number };

/** A part of the map by its centre and its height and width in degrees. */
export type Region = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = {
  moveTo(region: Region): void;
  /** Keeps the zoom. */
  centerOn(point: Coordinates): void;
};

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  /** As far as the user has permitted it. */
  showsUserLocation?: boolean;
  /** The map can be used. */
  onReady?: () => void;
  /** The region that is shown once the map rests, at first and after each move. */
  onRegionChange?: (region: Region) => void;
  /** Pressed beside the pins. */
  onPress?: () => void;
  /** `MapPin`s. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export type MapPinProps = Coordinates & {
  accessibilityLabel: string;
  /** Of the children; their lower edge's middle marks the place. */
  height: number;
  /** Stands above the others. */
  selected?: boolean;
  onPress: () => void;
  /** What the pin looks like, of a fixed size. */
  children: ReactNode;
};
