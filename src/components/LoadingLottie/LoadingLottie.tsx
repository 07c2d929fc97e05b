/*
 * Covers its parent with a half-transparent white veil, an animation and, if there is one, a label
 * with moving dots. The outer view is a single element for screen readers with a fixed text, so
 * they don't say the label or the dots. The dots come from a hook with its own timer, which also
 * runs while `useDots` is false.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LottieView } from '@/platform/lottie';
import { type LottieName, lottieFiles } from './lottieFiles';

interface LoadingLottieProps {
  animationType: LottieName;
  /** Shown under the animation. */
  label?: string;
  /** Adds dots after the label, one each second. */
  useDots?: boolean;
}

/** An animation that covers a list or a map during a search. */
export const LoadingLottie = memo(function LoadingLottie({
  animationType = 'medicationSearch',
  label = '',
  useDots = false,
}: LoadingLottieProps) {
  const dots = useCountingDots();
  return (
    <View
      style={styles.layer}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Carregando. Aguarde."
    >
      <View style={styles.veil} />
      <LottieView source={lottieFiles[animationType]} style={styles.animation} />
      {label !== '' && (
        <View style={styles.label}>
          <Text>
            {label}
            {useDots && dots}
          </Text>
        </View>
      )}
    </View>
  );
});

function useCountingDots(): string {
  // Goes round from 1 to 3: 1 % 3 + 1 is 2, 2 % 3 + 1 is 3, and 3 % 3 + 1 is 1 again.
  const [count, setCount] = useState(1);
  useEffect(() => {
    const timer = setTimeout(() => setCount((count % 3) + 1), 1000);
    // Stops the pending timer on unmount, so that no state is set afterwards.
    return () => clearTimeout(timer);
  }, [count]);
  return '.'.repeat(count);
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#fff', opacity: 0.5 },
  animation: { width: 250, height: 250, marginLeft: 5 },
  label: { marginVertical: -48 },
});
