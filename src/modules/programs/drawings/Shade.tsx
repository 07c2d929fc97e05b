import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

/** How far the shade reaches above its parent. On this way it fades out. */
const FADE = 96;

/** Darkens the invitation's background, so that its parent's white texts can be read. */
export const Shade = () => (
  <View aria-hidden style={styles.shade}>
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id="shade" gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={0} y2={FADE}>
          {/* The opacity changes slowly at both ends. Otherwise an edge would be seen there. */}
          {[0, 0.05, 0.19, 0.41, 0.55, 0.6].map((opacity, step) => (
            <Stop key={opacity} offset={step / 5} stopColor="#004441" stopOpacity={opacity} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill="url(#shade)" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, top: -FADE, pointerEvents: 'none' },
});
