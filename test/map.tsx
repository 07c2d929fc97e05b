import { useEffect, useImperativeHandle, useRef } from 'react';
import { Pressable, View } from 'react-native';
import type { MapPinProps, MapViewProps } from '../src/platform/map/types';

export type * from '../src/platform/map/types';

/** Replaces the map in tests, where nothing can be drawn. It moves without an animation. */
export function MapView({ ref, initialRegion, onReady, onRegionChange, children }: MapViewProps) {
  const region = useRef(initialRegion);
  const latest = useRef({ onReady, onRegionChange });
  latest.current = { onReady, onRegionChange };

  function move(changes: Partial<typeof initialRegion>) {
    region.current = { ...region.current, ...changes };
    latest.current.onRegionChange?.(region.current);
  }
  useImperativeHandle(ref, () => ({ moveTo: move, centerOn: move }));
  useEffect(() => {
    latest.current.onReady?.();
    latest.current.onRegionChange?.(region.current);
  }, []);

  return <View>{children}</View>;
}

export const MapPin = ({ accessibilityLabel, selected, onPress, children }: MapPinProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    accessibilityState={{ selected }}
    onPress={onPress}
  >
    {children}
  </Pressable>
);
