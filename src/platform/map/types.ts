import type { ReactNode, Ref } from 'react';

export type Coordinates = { latitude: number; longitude: number };

/** A part of the map: its centre, and its height and width in degrees. */
export type Region = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = {
  moveTo(region: Region): void;
  /** Moves the map to the point without changing the zoom. */
  centerOn(point: Coordinates): void;
};

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  /** Shows the user's position if the app has the permission. */
  showsUserLocation?: boolean;
  /** Called when the map can be used. */
  onReady?: () => void;
  /** Called with the visible region at the start and whenever the map stops moving. */
  onRegionChange?: (region: Region) => void;
  /** Called when the map is pressed, but not on a pin. */
  onPress?: () => void;
  /** The pins, as `MapPin`s. */
  children?: ReactNode;
};

export type MapPinProps = Coordinates & {
  accessibilityLabel: string;
  /** The height of the children. The middle of their lower edge marks the place. */
  height: number;
  /** Drawn above the other pins. */
  selected?: boolean;
  onPress: () => void;
  /** The picture of the pin. Its size may not change. */
  children: ReactNode;
};
