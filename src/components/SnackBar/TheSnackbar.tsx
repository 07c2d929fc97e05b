import type { LucideIcon } from 'lucide-react-native';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import X from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { useInsets, useKeyboardHeight, usePinnedHeight } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import type { SnackBarAction, SnackBarType } from '@/services/status';
import { useLatest } from '@/services/timing';
import { theme } from '@/theme';
import { Rise } from './Rise';

export interface TheSnackbarProps {
  message?: string;
  /** Accessibility label of the whole bar. */
  accessLabel?: string;
  visible: boolean;
  /** Milliseconds until `onClose` is called. A bar with an action never times out. */
  autoHideDuration?: number;
  onClose?: () => void;
  type?: SnackBarType;
  action?: SnackBarAction | null;
  /** Has a close button, as with `closeOption`. */
  isVorna?: boolean | null;
  id?: string;
  handleDismiss?: (id: string) => void;
  closeOption?: boolean;
  /** Another one stands in front of it. */
  isWaiting?: boolean;
}

/** One message at the bottom of the screen, above the keyboard and the buttons that are pinned there. */
export const TheSnackbar = ({
  message,
  accessLabel,
  visible,
  autoHideDuration = 3000,
  onClose,
  type = 'default',
  action,
  isVorna,
  id = '',
  handleDismiss,
  closeOption = false,
  isWaiting = false,
}: TheSnackbarProps) => {
  const bottom = useRoomBelow();
  const isShown = visible && Boolean(message);
  useTimeOut(isShown && !action, autoHideDuration, onClose);
  if (!isShown) return null;

  const { ground, text, Icon } = looks[type];
  const hasCloseButton = isVorna || closeOption;
  return (
    <Rise style={[styles.strip, { bottom }]}>
      <LiveMessage
        testID="componentUISnackBar"
        // One element for the screen reader, unless there is something to press in it.
        accessible={!hasCloseButton && !action}
        spoken={accessLabel ?? message}
        accessibilityLabel={accessLabel}
        style={[styles.bar, { backgroundColor: ground }, isWaiting && styles.waiting]}
      >
        {Icon && <Icon size={24} color={text} />}
        <View style={styles.content}>
          <VornaText
            kind="secondary"
            accessibilityLabel={message}
            style={[styles.message, { color: text }]}
          >
            {message}
          </VornaText>
          {action && (
            <Pressable
              accessibilityRole="button"
              onPress={action.onClick}
              hitSlop={{ top: 14, bottom: 14, left: 8, right: 8 }}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <VornaText kind="label" style={[styles.action, { color: text }]}>
                {action.label}
              </VornaText>
            </Pressable>
          )}
        </View>
        {hasCloseButton && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Fechar alerta"
            accessibilityHint="Aperte para fechar o alerta"
            onPress={() => handleDismiss?.(id)}
            hitSlop={12}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <X size={24} color={text} />
          </Pressable>
        )}
      </LiveMessage>
    </Rise>
  );
};

/** A message that has no room above a tall sheet covers its top, not its buttons. */
const LEAST_ROOM = 120;

/** The keyboard lifts what is pinned; without it that holds the bottom inset. */
function useRoomBelow() {
  const { height } = useWindowDimensions();
  const insets = useInsets();
  const pinned = usePinnedHeight();
  const keyboard = useKeyboardHeight();
  const taken = keyboard ? keyboard + pinned : Math.max(insets.bottom, pinned);
  return Math.min(taken, height - insets.top - LEAST_ROOM);
}

function useTimeOut(isRunning: boolean, duration: number, onTimeOut?: () => void) {
  const latest = useLatest(onTimeOut);
  useEffect(() => {
    if (!isRunning || !Number.isFinite(duration)) return;
    const timer = setTimeout(() => latest.current?.(), duration);
    return () => clearTimeout(timer);
  }, [isRunning, duration, latest]);
}

const { palette, border, space } = theme.v2;
const { white } = palette.neutral;
const info = { ground: palette.supportInfo[100], text: palette.supportInfo[700], Icon: Info };

const looks: Record<SnackBarType, { ground: string; text: string; Icon?: LucideIcon }> = {
  default: { ground: palette.neutral[900], text: white },
  info,
  infoBlue: info,
  warning: {
    ground: palette.supportWarning[300],
    text: palette.supportWarning[900],
    Icon: TriangleAlert,
  },
  success: { ground: palette.supportSucess[500], text: white, Icon: CircleCheck },
  error: { ground: palette.supportDanger[500], text: white, Icon: CircleX },
};

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    width: '100%',
    paddingHorizontal: space.lg,
    paddingBottom: 10,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 60,
    paddingVertical: space.sm,
    paddingHorizontal: space.md,
    borderRadius: border.radius.md,
  },
  waiting: { opacity: 0 },
  content: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.md,
    rowGap: space.xs,
  },
  // Narrower than this, the message has the line to itself.
  message: { flexGrow: 1, flexShrink: 1, flexBasis: 144 },
  action: { textDecorationLine: 'underline' },
  pressed: { opacity: 0.72 },
});
