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
import { useReducedMotion } from '@/components/motion';
import { LottieView } from '@/platform/lottie';
import { theme } from '@/theme';
import benefits from '../../../../assets/animations/splash.json';

const { font, palette } = theme.v2;
const animations = [benefits];

/** When the colour floods the screen. The texts follow. */
const FLOOD_AT = 3600;
const FADE = 500;
const TEXT_AFTER = 100;

/**
 * Plays for 4200 ms. All of it moves off the script thread, which is busy meanwhile. With reduced
 * motion colour and texts fade in at once and stay.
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

  // From a small square in the middle to more than the whole screen.
  const [side, fullHeight] = [width * 0.05, height * 1.1];
  const grow = (from: number, to: number) =>
    flood.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const block = {
    width,
    height: fullHeight,
    opacity: flood.interpolate({
      inputRange: [0, isReduced ? 1 : 0.001],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    }),
    transform: isReduced
      ? undefined
      : [
          { translateY: grow(height / 2 - fullHeight / 2, 0) },
          { scaleX: grow(side / width, 1) },
          { scaleY: grow(side / fullHeight, 1) },
        ],
  };

  return (
    <View style={styles.screen}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <Animated.View style={[styles.layer, styles.block, block]} />
      {animation && !isReduced && (
        <LottieView
          source={animation}
          loop={false}
          duration={3500}
          style={[styles.layer, { width, height }]}
        />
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

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: palette.neutral.white },
  layer: { position: 'absolute' },
  block: { backgroundColor: palette.primaryVorna.key },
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
