/*
 * Lays four dimmed areas around a clear window of 255 by 200 and marks the window's corners. The
 * middle row and the parts above and before the window have set sizes, while the two areas with
 * the style rest take whatever is left on the right and below. The whole layer fills its parent
 * and lets touches through to what lies beneath it.
 */
import { StyleSheet, View } from 'react-native';
import { getScreenDimensions } from '@/components/Screen';
import { theme } from '@/theme';

/** Darkens the camera's picture, except for a window with marked corners. */
export const CameraFrame = () => (
  <View style={styles.frame}>
    <View style={[styles.dim, styles.above]} />
    <View style={styles.middle}>
      <View style={[styles.dim, styles.before]} />
      <View style={styles.window}>
        {corners.map((corner) => (
          <View key={corner} style={[styles.corner, styles[corner]]} />
        ))}
      </View>
      <View style={[styles.dim, styles.rest]} />
    </View>
    <View style={[styles.dim, styles.rest]} />
  </View>
);

/**
 * Each name is the React key and also picks the style of the same name below, so a new entry needs
 * its own style.
 */
const corners = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const;

/**
 * Measured once, when the module loads. On a screen of 400 by 800 the window starts 80 from the
 * left and 280 from the top, which leaves 65 on its right.
 */
const screen = getScreenDimensions();

const radius = 12;
const thick = 2;

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  above: { height: screen.height * 0.35 },
  middle: { flexDirection: 'row', height: 200 },
  before: { width: screen.width * 0.2 },
  window: { width: 255 },
  rest: { flex: 1 },
  corner: { position: 'absolute', width: 32, height: 32, borderColor: theme.palette.primary.main },
  topLeft: {
    top: 0,
    left: 0,
    borderTopWidth: thick,
    borderLeftWidth: thick,
    borderTopLeftRadius: radius,
  },
  topRight: {
    top: 0,
    right: 0,
    borderTopWidth: thick,
    borderRightWidth: thick,
    borderTopRightRadius: radius,
  },
  bottomLeft: {
    bottom: 0,
    left: 0,
    borderBottomWidth: thick,
    borderLeftWidth: thick,
    borderBottomLeftRadius: radius,
  },
  bottomRight: {
    bottom: 0,
    right: 0,
    borderBottomWidth: thick,
    borderRightWidth: thick,
    borderBottomRightRadius: radius,
  },
});
