import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import type { MapPinProps, MapViewProps } from './types';

export type { Coordinates, MapHandle, MapPinProps, MapViewProps, Region } from './types';

export function MapView({
  ref,
  initialRegion,
  showsUserLocation,
  onReady,
  onRegionChange,
  onPress,
  children,
  style,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);

  useImperativeHandle(ref, () => ({
    moveTo: (region) => map.current?.animateToRegion(region),
    centerOn({ latitude, longitude }) {
      if (!map.current) throw new Error('There is no map to move');
      map.current.animateCamera({ center: { latitude, longitude } });
    },
  }));

  return (
    <NativeMap
      ref={map}
      style={style ?? StyleSheet.absoluteFill}
      initialRegion={initialRegion}
      showsUserLocation={showsUserLocation}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      rotateEnabled={false}
      pitchEnabled={false}
      loadingBackgroundColor="#F7F7F7"
      onMapReady={() => onReady?.()}
      onMapLoaded={() => onReady?.()}
      onRegionChangeComplete={(region) => onRegionChange?.(region)}
      // Android counts a press on a pin as one on the map, too.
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
  selected = false,
  onPress,
  children,
}: MapPinProps) {
  return (
    <Marker
      coordinate={{ latitude, longitude }}
      anchor={bottom}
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

/** Time enough to draw a pin. */
const DRAWING = 500;

/** The phone keeps a picture of each pin; hundreds that are drawn all the time would make it slow. */
function useIsChanging(look: boolean): boolean {
  const [drawn, setDrawn] = useState<boolean>();
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(look), DRAWING);
    return () => clearTimeout(timer);
  }, [look]);
  return drawn !== look;
}
