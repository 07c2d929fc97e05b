/*
 * Fades a message in, holds it, fades it out and then asks the parent to close it. The outer
 * component mounts the inner one only while `visible` is true, so each showing begins with a fresh
 * opacity of 0 and a full waiting time. The parent owns the visibility: the timer and the cross
 * both just call `onClose`.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { useLatest } from '@/services/timing';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

/**
 * The time between the two fades, in milliseconds. With them the message lasts 300 + 4000 + 300 =
 * 4600 ms.
 */
const TIME_ON_SCREEN = 4000;
const FADE = 300;

interface SuccessToastProps {
  visible: boolean;
  userName: string;
  isAdminEnabled: boolean;
  onClose: () => void;
}

/** Tells the holder that a member's right has changed. The message disappears by itself. */
export const SuccessToast = ({ visible, ...message }: SuccessToastProps) =>
  visible ? <Toast {...message} /> : null;

const Toast = ({ userName, isAdminEnabled, onClose }: Omit<SuccessToastProps, 'visible'>) => {
  // The initialiser runs once per mount, so every render animates the same value. A new value on
  // each render would restart the effect below.
  const [opacity] = useState(() => new Animated.Value(0));
  // The parent may pass a new function on each render. Reading it through `latest` keeps it out of
  // the dependencies, so a render does not start the animation again.
  const latest = useLatest(onClose);
  const outcome = isAdminEnabled ? 'agora é Admin.' : 'não é mais Admin.';

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: FADE, useNativeDriver: true });
    const showing = Animated.sequence([fade(1), Animated.delay(TIME_ON_SCREEN), fade(0)]);
    // Stopping the animation reports `finished` as false, so the clean-up does not call `onClose`.
    // This matters when a new key replaces one message by the next: a call from the old one would
    // dismiss the new one too.
    showing.start(({ finished }) => finished && latest.current());
    return () => showing.stop();
  }, [opacity, latest]);

  return (
    <Animated.View style={{ opacity }}>
      <LiveMessage spoken={`${userName} ${outcome}`} style={styles.toast}>
        <View style={styles.badge}>
          <Check size={16} color={palette.neutral.white} />
        </View>
        <View style={styles.texts}>
          <VornaText>
            <VornaText kind="strong">{userName}</VornaText> {outcome}
          </VornaText>
          <VornaText kind="secondary" tone="quiet">
            Você pode alterar essa permissão a qualquer momento.
          </VornaText>
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Fechar"
          hitSlop={14}
          onPress={onClose}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <X size={20} color={palette.neutral[900]} />
        </Pressable>
      </LiveMessage>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  toast: {
    flexDirection: 'row',
    gap: space.sm,
    padding: space.md,
    borderRadius: border.radius.sm,
    backgroundColor: palette.supportSucess[0],
  },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.supportSucess[500],
  },
  texts: { flex: 1, gap: space.xxs },
  pressed: { opacity: 0.72 },
});
