/*
 * Draws a round button inside an SVG ring that fills up with the given percentage. Each new
 * percentage starts a short animation, whose steps are copied into React state, and each step
 * redraws the ring with a new dash offset.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle, G } from 'react-native-svg';
import { Box } from '@/components/Box';

interface NextButtonProps {
  /**
   * Expected from 0 to 100, where 0 leaves the ring empty and 100 closes it.
   */
  percentage: number;
  scrollTo: () => void;
  accessLabel: string;
  accessHint: string;
}

/** A round button. The ring around it shows how many of the slides the person has seen. */
export const NextButtonComponent = ({
  percentage,
  scrollTo,
  accessLabel,
  accessHint,
}: NextButtonProps) => {
  const shown = useGradually(percentage);
  // The dash is as long as the whole circle, and the offset hides the part not yet reached: at 25
  // it is about 213.6 * 0.75 = 160.2, which leaves 53.4 visible. The rotation by -90 moves the
  // start from the right side to the top.
  return (
    <Box animation="bounceInRight" flexShrink={0} fullWidth={false}>
      <View style={styles.ring}>
        <Svg width={EDGE} height={EDGE} style={StyleSheet.absoluteFill}>
          <G rotation={-90} origin={`${CENTER}, ${CENTER}`} fill="none" strokeWidth={2}>
            <Circle cx={CENTER} cy={CENTER} r={RADIUS} stroke="#E6E7E8" />
            <Circle
              cx={CENTER}
              cy={CENTER}
              r={RADIUS}
              stroke="#15BE77"
              strokeDasharray={CIRCUMFERENCE}
              strokeDashoffset={CIRCUMFERENCE * (1 - shown / 100)}
            />
          </G>
        </Svg>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={accessLabel}
          accessibilityHint={accessHint}
          onPress={scrollTo}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <ChevronRight size={32} color="#FFFFFF" />
        </Pressable>
      </View>
    </Box>
  );
};

const EDGE = 70;
const CENTER = EDGE / 2;
/**
 * One less than the centre, because half of the stroke width of 2 lies outside the path: 34 + 1 =
 * 35 just fits.
 */
const RADIUS = CENTER - 1;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

/** Gives a number that moves to `target` within a quarter of a second. */
function useGradually(target: number): number {
  const [value] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(0);

  // Stands before the animation's effect so that the listener is in place when the first step
  // comes.
  useEffect(() => {
    const listener = value.addListener((step) => setShown(step.value));
    return () => value.removeListener(listener);
  }, [value]);

  useEffect(() => {
    const movement = Animated.timing(value, {
      toValue: target,
      duration: 250,
      useNativeDriver: false,
    });
    movement.start();
    // Stops the old movement when the target changes; the next one continues from the value
    // reached so far.
    return () => movement.stop();
  }, [value, target]);

  return shown;
}

const styles = StyleSheet.create({
  ring: { width: EDGE, height: EDGE, alignItems: 'center', justifyContent: 'center' },
  button: { padding: 10, borderRadius: 100, backgroundColor: '#005357' },
  pressed: { opacity: 0.72 },
});
