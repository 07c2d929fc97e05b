import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Coordinates = { latitude: number; longitude: number };

/** A part of the map by its centre and its height and width in degrees. */
export type Region = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = {
  moveTo(region: Region): void;
  /** Keeps the zoom; fails when the map can't be moved. */
  centerOn(point: Coordinates): void;
};

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  /** As far as the user has permitted it. */
  showsUserLocation?: boolean;
  /** The map can be used; it may tell so twice. */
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
  /** Stands above the others. */
  selected?: boolean;
  onPress: () => void;
  /** What the pin looks like, of a fixed size; its lower edge's middle marks the place. */
  children: ReactNode;
};
