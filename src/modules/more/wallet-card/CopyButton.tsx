/*
 * Writes a text to the clipboard and reports the result: a short tooltip on success, an error
 * message through `useStatus` on failure. The button counts successful copies, and that count both
 * shows the tooltip and restarts it. The tooltip runs its own animation and removes itself at the
 * end.
 */
import Copy from 'lucide-react-native/icons/copy';
import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { clipboard } from '@/platform/clipboard';
import { useStatus } from '@/services/status';
import { theme } from '@/theme';

const { palette, border } = theme.v2;

/** Copies a text to the clipboard, and shows "Copiado!" above the icon. */
export const CopyButton = ({ content }: { content: string }) => {
  const { addError } = useStatus();
  // Used as the tooltip's key. A second copy changes it from 1 to 2, so React mounts a new tooltip
  // whose fade starts from zero, even if the first is still visible. A failed copy leaves the
  // count as it is.
  const [copies, setCopies] = useState(0);

  const copy = () =>
    clipboard.setText(content).then(
      () => setCopies((count) => count + 1),
      () => addError({ message: 'Não foi possível copiar. Tente novamente.', isVorna: true }),
    );

  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Copiar número do cartão"
        onPress={copy}
        hitSlop={12}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Copy size={24} color={palette.primaryVorna.key} />
      </Pressable>
      {copies > 0 && <Tooltip key={copies} />}
    </View>
  );
};

/** Appears, then disappears by itself. */
const Tooltip = () => {
  // The initialiser function runs only on mount, so the same `Animated.Value` survives later
  // renders.
  const [opacity] = useState(() => new Animated.Value(0));
  const [isGone, setIsGone] = useState(false);
  // Keeps the running animation within reach of the effect's cleanup.
  const play = useRef<Animated.CompositeAnimation>(undefined);

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 1000, useNativeDriver: true });
    // One second to appear and one to disappear, so the tooltip lasts about two seconds.
    play.current = Animated.sequence([fade(1), fade(0)]);
    // `finished` is false when the animation was stopped, for example by the cleanup on unmount.
    // Only a complete run therefore sets `isGone`.
    play.current.start(({ finished }) => finished && setIsGone(true));
    return () => play.current?.stop();
  }, [opacity]);

  if (isGone) return null;
  return (
    <Animated.View style={[styles.tooltip, { opacity }]}>
      <LiveMessage spoken="Copiado!" style={styles.box}>
        <VornaText
          kind="caption"
          tone="inverse"
          accessibilityLabel="Copiado!"
          accessibilityHint="Conteúdo copiado!"
        >
          Copiado!
        </VornaText>
      </LiveMessage>
      <View style={styles.pointer} />
    </Animated.View>
  );
};

/**
 * Shared by the box and its pointer, so that the two look like one shape.
 */
const ground = palette.neutral[900];

/**
 * The tooltip ignores touches, so it does not get in the way of presses beneath it. The pointer is
 * a square of 8 turned by 45 degrees and pulled up by half its height, which leaves only its lower
 * corner showing under the box.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.72 },
  tooltip: {
    position: 'absolute',
    right: -8,
    bottom: 32,
    alignItems: 'flex-end',
    pointerEvents: 'none',
  },
  box: {
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: border.radius.xs,
    backgroundColor: ground,
  },
  pointer: {
    width: 8,
    height: 8,
    marginTop: -4,
    marginRight: 16,
    transform: [{ rotate: '45deg' }],
    backgroundColor: ground,
  },
});
