import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/components/motion';
import { theme } from '@/theme';

const { v2 } = theme;

interface ShapeProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
}

/** Grey shapes in place of content that is loading. All of them fade in and out together. */
export const SkeletonGroup = ({ style, children }: ShapeProps) => (
  <Animated.View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel="Carregando"
    style={[style, { opacity: useBreath() }]}
  >
    {children}
  </Animated.View>
);

/** A grey shape. If it has children, it is not grey itself and only arranges them. */
export const Bone = ({ style, children }: ShapeProps) => {
  return (
    <View style={[!children && { backgroundColor: v2.palette.neutral[100] }, styles.bone, style]}>
      {children}
    </View>
  );
};

/** Lets the shapes fade in and out, unless motion is reduced. */
function useBreath() {
  const isReduced = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isReduced) return;
    const to = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 700,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      });
    const breath = Animated.loop(Animated.sequence([to(0.5), to(1)]));
    breath.start();
    return () => {
      breath.stop();
      opacity.setValue(1);
    };
  }, [opacity, isReduced]);
  return opacity;
}

const styles = StyleSheet.create({ bone: { borderRadius: 4 } });
