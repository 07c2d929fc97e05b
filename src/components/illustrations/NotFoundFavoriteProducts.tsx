/*
 * Centres a drawing of fixed size in a frame that takes the caller's width and height. A 301 wide
 * frame leaves 50 units on either side, but one narrower than 201 makes the drawing shrink to fit.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { dimension, Illustration, type IllustrationProps } from './Illustration';
import { grey, teal } from './palette';

/** A sad heart with closed eyes on a light disc. `width` and `height` change only the space around it. */
export const NotFoundFavoriteProducts = ({
  width = WIDTH,
  height = HEIGHT,
  title,
}: IllustrationProps) => (
  <View style={[styles.frame, { width: dimension(width), height: dimension(height) }]}>
    <Illustration canvas={[WIDTH, HEIGHT]} title={title}>
      <Circle cx={100.5} cy={90.5} r={90.5} fill="#DBDFE2" opacity={0.5} />
      <Path
        d="M100.5 150C62 121 40 99 40 73a31 31 0 0 1 60.5-9.500A31 31 0 0 1 161 73c0 26-22 48-60.500 77Z"
        fill={teal.shade}
      />
      <Path
        d="M70 78q7 7 14 0M117 78q7 7 14 0M88 108q12.500-11 25 0"
        fill="none"
        stroke={grey.base}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Illustration>
  </View>
);

/**
 * The disc is 181 across and centred at 100.5, which leaves 10 units on either side.
 */
const WIDTH = 201;
/**
 * Equals the disc's diameter, so the disc touches top and bottom.
 */
const HEIGHT = 181;

/**
 * A wide frame is limited to its parent's width.
 */
const styles = StyleSheet.create({
  frame: { maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
});
