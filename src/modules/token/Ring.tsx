/*
 * Draws two equal circles on top of each other: a dark one as the track, and a white one whose
 * dash is shifted to leave the remaining share of the time. The code stands in the middle and
 * bounces in again whenever it changes, because it is the key of its animation.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { BounceInAnimation } from '@/components/BounceInAnimation';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { COUNTER_LIMIT } from './purchaseCode';

const EDGE = 180;
const STROKE = 20;
/**
 * A stroke is drawn half to each side of its path, so the radius is 80 and the outer edge just
 * fits into 180.
 */
const RADIUS = (EDGE - STROKE) / 2;
/**
 * The circumference, about 503, is the length of the one dash. With 15 of 30 seconds left it is
 * shifted by about 251, which leaves half a ring.
 */
const LENGTH = 2 * Math.PI * RADIUS;

const circle = {
  cx: EDGE / 2,
  cy: EDGE / 2,
  r: RADIUS,
  fill: 'none',
  strokeWidth: STROKE,
} as const;

interface RingProps {
  /**
   * At 0 the dash is shifted out completely, and the flat line end keeps a round dot from
   * remaining.
   */
  secondsLeft: number;
  code: string | undefined;
}

/** The code inside a ring that shows how long it is still valid. */
export const Ring = ({ secondsLeft, code }: RingProps) => (
  <View style={styles.ring}>
    <Svg width={EDGE} height={EDGE} style={styles.turned}>
      <Circle {...circle} stroke={theme.palette.primary.dark} />
      <Circle
        {...circle}
        stroke={theme.palette.common.white}
        strokeLinecap={secondsLeft > 0 ? 'round' : 'butt'}
        strokeDasharray={LENGTH}
        strokeDashoffset={LENGTH * (1 - secondsLeft / COUNTER_LIMIT)}
      />
    </Svg>
    {code && (
      <BounceInAnimation key={code}>
        <TheText
          color="white"
          weight="bold"
          align="center"
          maxFontSizeMultiplier={1.2}
          accessibilityLabel={[...code].join(' ')}
          style={styles.code}
        >
          {code}
        </TheText>
      </BounceInAnimation>
    )}
  </View>
);

const styles = StyleSheet.create({
  ring: { width: EDGE, height: EDGE, alignItems: 'center', justifyContent: 'center' },
  // Makes the ring begin at the top.
  turned: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
  code: { fontSize: 40, lineHeight: 50, letterSpacing: 1, fontVariant: ['tabular-nums'] },
});
