import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import type { MapPinProps, MapViewProps, Region } from './types';

export type { Coordinates, MapHandle, Region } from './types';

export function MapView({
  ref,
  initialRegion,
  showsUserLocation,
  onReady,
  onRegionChange,
  onPress,
  children,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  // Before the map is ready, Android ignores every move, and iPhones return to the first region.
  const isReady = useRef(false);
  const wanted = useRef<Region>(undefined);

  useImperativeHandle(ref, () => ({
    moveTo(region) {
      if (isReady.current) map.current?.animateToRegion(region);
      else wanted.current = region;
    },
    centerOn({ latitude, longitude }) {
      if (isReady.current) map.current?.animateCamera({ center: { latitude, longitude } });
    },
  }));

  const begin = () => {
    isReady.current = true;
    if (wanted.current) map.current?.animateToRegion(wanted.current, 0);
    onReady?.();
  };

  return (
    <NativeMap
      ref={map}
      style={StyleSheet.absoluteFill}
      initialRegion={initialRegion}
      showsUserLocation={showsUserLocation}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      rotateEnabled={false}
      pitchEnabled={false}
      loadingBackgroundColor="#F7F7F7"
      onMapReady={begin}
      onRegionChangeComplete={(region) => onRegionChange?.(region)}
      // The library reports a press on a pin also as a press on the map.
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onPress?.()}
    >
      {children}
    </NativeMap>
  );
}

export function MapPin({
  latitude,
  longitude,
  accessibilityLabel,
  height,
  selected = false,
  onPress,
  children,
}: MapPinProps) {
  return (
    <Marker
      coordinate={{ latitude, longitude }}
      // Both put the middle of the lower edge on the place: `anchor` on Android, `centerOffset` on iOS.
      anchor={bottom}
      centerOffset={{ x: 0, y: -height / 2 }}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected }}
      zIndex={selected ? 1 : 0}
      tracksViewChanges={useIsChanging(selected)}
      onPress={onPress}
    >
      {children}
    </Marker>
  );
}

const bottom = { x: 0.5, y: 1 };

/** After this many milliseconds a pin is surely drawn. */
const DRAWING = 500;

/**
 * Whether the pin has just changed and must be drawn again. Otherwise the phone shows a stored
 * picture of it, because drawing hundreds of pins all the time is slow.
 */
function useIsChanging(look: boolean): boolean {
  const [drawn, setDrawn] = useState<boolean>();
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(look), DRAWING);
    return () => clearTimeout(timer);
  }, [look]);
  return drawn !== look;
}
