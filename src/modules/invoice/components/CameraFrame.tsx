import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

const { border, palette } = theme.v2;

/** Dims what the camera sees but for a window; its children stand above that. */
export const CameraFrame = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>
    <View style={[styles.dim, styles.above]}>{children}</View>
    <View style={styles.middle}>
      <View style={styles.dim} />
      <View style={styles.window}>
        {corners.map((corner) => (
          <View key={corner} style={[styles.corner, styles[corner]]} />
        ))}
      </View>
      <View style={styles.dim} />
    </View>
    <View style={styles.dim} />
  </View>
);

const corners = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const;

const WINDOW = 256;
const radius = border.radius.md;
const thick = border.width.think;

const styles = StyleSheet.create({
  frame: { flex: 1 },
  dim: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  /** Larger text needs more room above than there is below. */
  above: { flexBasis: 'auto', flexShrink: 0 },
  middle: { flexDirection: 'row', height: WINDOW },
  window: { width: WINDOW },
  corner: { position: 'absolute', width: 40, height: 40, borderColor: palette.neutral.white },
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
