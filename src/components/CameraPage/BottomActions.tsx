/*
 * Lays out the given actions as a row of equally wide columns over the camera's picture, with
 * padding that keeps the buttons clear of the phone's lower edge.
 */
import type { ComponentType } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { Box } from '@/components/Box';
import { useInsets } from '@/components/Screen';

type CameraAction = {
  Icon: ComponentType;
  onPress: () => void;
  /**
   * Also the React key of the column, so it must differ between actions. It should stay the same
   * when only the icon changes, or the button is mounted anew.
   */
  acessibilityLabel: string;
};

const COLUMNS = 12;

/** The bar with buttons at the lower edge of the camera. */
export function BottomActions({ actions = [] }: { actions?: CameraAction[] }) {
  const { bottom } = useInsets();
  // Three actions take 4 of 12 columns each, about 33.3%. An empty list divides by zero, but then
  // no column is drawn that would use the width.
  const width = `${(Math.ceil(COLUMNS / actions.length) / COLUMNS) * 100}%` as const;
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, 16) + extraSpace }]}>
      {actions.map(({ Icon, onPress, acessibilityLabel }) => (
        <View key={acessibilityLabel} style={[styles.column, { width }]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={acessibilityLabel}
            onPress={onPress}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <Box p={3} fullWidth={false}>
              <Icon />
            </Box>
          </Pressable>
        </View>
      ))}
    </View>
  );
}

/**
 * Comes on top of a padding of at least 16: without an inset, Android gets 24 and other platforms
 * 16.
 */
const extraSpace = Platform.select({ android: 8, default: 0 });

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    // The camera's picture may be as white as the icons.
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  column: { alignItems: 'center', paddingHorizontal: 4 },
  pressed: { opacity: 0.5 },
});
