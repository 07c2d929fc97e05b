import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInsets, usePinned } from '@/components/Screen';

interface MapControlsProps {
  /** Round buttons at the right edge of the map. */
  round: ReactNode;
  /** Buttons as wide as the map, at its lower edge. */
  wide: ReactNode;
  /** Whether there are two wide buttons, so that the round ones have to be higher up. */
  isHigh: boolean;
}

/** The buttons on a map. Between them the map itself can be touched. */
export const MapControls = ({ round, wide, isHigh }: MapControlsProps) => {
  const { bottom } = useInsets();
  const tellHeight = usePinned();
  return (
    <>
      <View style={[styles.round, { bottom: bottom + (isHigh ? HIGH : LOW) }]}>{round}</View>
      <View onLayout={tellHeight} style={[styles.wide, { paddingBottom: bottom + 16 }]}>
        {wide}
      </View>
    </>
  );
};

const LOW = 100;
const HIGH = 156;

const styles = StyleSheet.create({
  round: { position: 'absolute', right: 24, gap: 16, pointerEvents: 'box-none' },
  wide: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 4,
    paddingTop: 16,
    paddingHorizontal: 24,
    pointerEvents: 'box-none',
  },
});
