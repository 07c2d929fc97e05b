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
  style,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  // Until it is ready, Android's map drops every wish, and the iPhone's goes to its first region.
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
      style={style ?? StyleSheet.absoluteFill}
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
      // A press on a pin is told as one on the map, too.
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
      // The lower edge's middle: the one for Android, the other for the iPhone.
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
