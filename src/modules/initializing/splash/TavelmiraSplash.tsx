import { useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  Easing,
  StatusBar,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { LogoMark, Wordmark } from '@/components/Logo';
import { useReducedMotion } from '@/components/motion';
import { LottieView } from '@/platform/lottie';
import { theme } from '@/theme';
import benefits from '../../../../assets/animations/splash.json';

const { font, palette } = theme.v2;
const animations = [benefits];

/** When the colour starts to fill the screen. The texts come after it. */
const FLOOD_AT = 3600;
const FADE = 500;
const TEXT_AFTER = 100;

/**
 * Plays for 4200 ms. The animation doesn't run on the JavaScript thread, which is busy meanwhile. With
 * reduced motion, colour and texts fade in at once and stay.
 */
export const TavelmiraSplash = () => {
  const { width, height } = useWindowDimensions();
  const [animation] = useState(() => animations[Math.floor(Math.random() * animations.length)]);
  const isReduced = useReducedMotion();
  const [flood] = useState(() => new Animated.Value(0));
  const [text] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const easing = Easing.inOut(Easing.quad);
    const show = (value: Animated.Value, delay: number) =>
      Animated.timing(value, {
        toValue: 1,
        delay: isReduced ? 0 : delay,
        duration: FADE,
        easing,
        useNativeDriver: true,
      });
    const play = Animated.parallel([show(flood, FLOOD_AT), show(text, FLOOD_AT + TEXT_AFTER)]);
    play.start();
    return () => play.stop();
  }, [flood, text, isReduced]);

  const block = isReduced
    ? { width, height: height * 1.1, opacity: flood }
    : growingBlock(flood, width, height);

  return (
    <View style={styles.screen}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <Animated.View style={[styles.layer, styles.block, block]} />
      {isReduced ? (
        <Animated.View
          style={[styles.layer, styles.logo, { height: height * 0.6, opacity: flood }]}
        >
          <LogoMark size={88} />
          <Wordmark width={184} />
        </Animated.View>
      ) : (
        animation && (
          <LottieView
            source={animation}
            loop={false}
            duration={3500}
            style={[styles.layer, { width, height }]}
          />
        )
      )}
      <Animated.View style={[styles.layer, styles.text, { top: height * 0.6 }, { opacity: text }]}>
        <ActivityIndicator
          size="small"
          color={palette.neutral.white}
          accessibilityLabel="Carregando"
        />
        <Text style={styles.title}>Mantenha seu App sempre atualizado</Text>
        <Text style={styles.line}>Disponibilizamos novas funções.</Text>
        <Text style={styles.line}>Mais segurança e praticidade para você.</Text>
      </Animated.View>
    </View>
  );
};

/**
 * Grows from a small disc in the middle until it fills the screen. It scales a square that is as wide as
 * the screen, together with its round corners, because scaling needs no new layout.
 */
function growingBlock(flood: Animated.Value, width: number, height: number) {
  const grow = (from: number, to: number) =>
    flood.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const fullHeight = height * 1.1;
  const side = width * SIDE;
  // Scaling starts from the middle, so this moves the corner to its place.
  const corner = (start: number, end: number) => start - (width - end) / 2;
  return {
    width,
    height: width,
    opacity: flood.interpolate({
      inputRange: [0, 0.001],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    }),
    borderRadius: flood.interpolate({
      inputRange: STEPS,
      outputRange: STEPS.map((step) => (RADIUS * (1 - step)) / (SIDE + (1 - SIDE) * step)),
    }),
    transform: [
      { translateX: grow(corner(width / 2 - 10, side), 0) },
      { translateY: grow(corner(height / 2 - 1, side), corner(0, fullHeight)) },
      { scaleX: grow(SIDE, 1) },
      { scaleY: grow(SIDE, fullHeight / width) },
    ],
  };
}

/** The side of the block at the start, as a part of the screen's width. */
const SIDE = 0.05;
const RADIUS = 24;
const STEPS = [0, 0.02, 0.05, 0.1, 0.2, 0.4, 1];

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: palette.neutral.white },
  layer: { position: 'absolute' },
  block: { backgroundColor: palette.primaryVorna.key },
  logo: { width: '100%', alignItems: 'center', justifyContent: 'center', gap: 24 },
  text: { width: '100%', alignItems: 'center', paddingHorizontal: 24 },
  title: {
    marginVertical: 8,
    fontFamily: font.family.bold,
    fontSize: font.size.body,
    color: palette.neutral.white,
    textAlign: 'center',
  },
  line: {
    fontFamily: font.family.regular,
    fontSize: font.size.bodySm,
    lineHeight: 20,
    color: palette.neutral.white,
    textAlign: 'center',
  },
});
