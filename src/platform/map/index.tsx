/*
 * Puts a map and its pins into React, although the map itself is an object with methods. The view
 * opens that object once, keeps it in state and passes it down through a context; until then no
 * children are rendered. A pin adds itself to the map, gets an element back and renders its
 * children into it through a portal. The cleanup of each effect undoes what the effect did.
 */
import { createContext, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Pressable, StyleSheet, View } from 'react-native';
import type { OpenedMap } from './openMap';
import type { MapPinProps, MapViewProps, Region } from './types';

export type { Coordinates, MapHandle, Region } from './types';

const MapContext = createContext<OpenedMap | null>(null);

export function MapView({ ref, children, ...props }: MapViewProps) {
  const { initialRegion, showsUserLocation = false } = props;
  const view = useRef<View>(null);
  const [map, setMap] = useState<OpenedMap | null>(null);
  // Updated on each render, so the listeners given to the map once still reach the newest
  // callbacks.
  const latest = useRef(props);
  latest.current = props;
  const start = useRef<Region>(initialRegion);

  useImperativeHandle(
    ref,
    () => ({
      moveTo(region) {
        // Remembered because the map may still be loading; it then opens at this region instead of
        // the initial one.
        start.current = region;
        map?.moveTo(region);
      },
      centerOn(point) {
        map?.centerOn(point);
      },
    }),
    [map],
  );

  useEffect(() => {
    const container: unknown = view.current;
    if (!(container instanceof HTMLElement)) return;
    let opened: OpenedMap | undefined;
    let isShown = true;
    // Loaded here, because the library needs a page, which unit tests don't have.
    import('./openMap').then(({ openMap }) => {
      // The view can close while the import is pending. A map opened then would never be closed.
      if (!isShown) return;
      opened = openMap(container, start.current, {
        onRegionChange: (region) => latest.current.onRegionChange?.(region),
        onPress: () => latest.current.onPress?.(),
      });
      setMap(opened);
      latest.current.onReady?.();
    });
    return () => {
      isShown = false;
      opened?.close();
    };
  }, []);

  useEffect(() => {
    if (map && showsUserLocation) return map.showUser();
  }, [map, showsUserLocation]);

  return (
    <View style={[StyleSheet.absoluteFill, styles.map]}>
      <View ref={view} style={StyleSheet.absoluteFill} />
      {map && <MapContext value={map}>{children}</MapContext>}
    </View>
  );
}

export function MapPin(props: MapPinProps) {
  const { latitude, longitude, accessibilityLabel, selected = false, onPress, children } = props;
  const map = use(MapContext);
  const [pin, setPin] = useState<ReturnType<OpenedMap['addPin']>>();

  useEffect(() => {
    if (!map) return;
    const added = map.addPin({ latitude, longitude });
    setPin(added);
    return added.remove;
  }, [map, latitude, longitude]);

  // Runs again for a new pin, so a selected pin stays raised after its coordinates change.
  useEffect(() => pin?.raise(selected), [pin, selected]);

  if (!pin) return null;
  return createPortal(
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-pressed={selected}
      // The keyboard uses the list of the same places.
      tabIndex={-1}
      onPress={onPress}
    >
      {children}
    </Pressable>,
    pin.element,
  );
}

const styles = StyleSheet.create({
  // Keeps the pins below views that cover the map.
  map: { backgroundColor: '#F7F7F7', isolation: 'isolate' },
});
