import { useEffect, useState } from 'react';
import {
  ActivityIndicator,
  StatusBar,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { LottieView } from '@/platform/lottie';
import { theme } from '@/theme';
import benefits from '../../../../assets/animations/splash.json';

const { font, palette } = theme.v2;
const animations = [benefits];

/** When the colour floods the screen, and how long that takes. The texts follow. */
const FLOOD_AT = 3600;
const FLOOD = 500;
const TEXT_AFTER = 100;

/** Plays for 4200 ms. All of it moves off the script thread, which is busy meanwhile. */
export const TavelmiraSplash = () => {
  const { width, height } = useWindowDimensions();
  const [animation] = useState(() => animations[Math.floor(Math.random() * animations.length)]);
  const flood = useSharedValue(0);
  const text = useSharedValue(0);

  useEffect(() => {
    const easing = Easing.inOut(Easing.quad);
    flood.value = withDelay(FLOOD_AT, withTiming(1, { duration: FLOOD, easing }));
    text.value = withDelay(FLOOD_AT + TEXT_AFTER, withTiming(1, { duration: FLOOD }));
  }, [flood, text]);

  const block = useAnimatedStyle(() => {
    const grow = (from: number, to: number) => interpolate(flood.value, [0, 1], [from, to]);
    return {
      top: grow(height / 2 - 1, 0),
      left: grow(width / 2 - 10, 0),
      width: grow(width * 0.05, width),
      height: grow(width * 0.05, height * 1.1),
      borderRadius: grow(24, 0),
      backgroundColor: flood.value > 0 ? palette.primaryVorna.key : palette.neutral.white,
    };
  });
  const fadeIn = useAnimatedStyle(() => ({ opacity: text.value }));

  return (
    <View style={styles.screen}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <Animated.View style={[styles.layer, block]} />
      {animation && (
        <LottieView
          source={animation}
          loop={false}
          duration={3500}
          style={[styles.layer, { width, height }]}
        />
      )}
      <Animated.View style={[styles.layer, styles.text, { top: height * 0.6 }, fadeIn]}>
        <ActivityIndicator size="small" color={palette.neutral.white} />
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
