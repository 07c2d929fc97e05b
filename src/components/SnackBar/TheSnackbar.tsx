import type { LucideIcon } from 'lucide-react-native';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import X from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { useInsets, useKeyboardHeight, usePinnedHeight } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import type { SnackBarAction, SnackBarType } from '@/services/status';
import { useLatest } from '@/services/timing';
import { theme } from '@/theme';
import { Rise } from './Rise';

interface TheSnackbarProps {
  message?: string;
  /** The text that screen readers say for the whole bar. */
  accessLabel?: string;
  visible: boolean;
  /** `onClose` is called after this many milliseconds. A bar with an action stays open. */
  autoHideDuration?: number;
  onClose?: () => void;
  type?: SnackBarType;
  action?: SnackBarAction | null;
  /** Uses the look of the new interface: a rounded card with an icon and a close button. */
  isVorna?: boolean | null;
  id?: string;
  handleDismiss?: (id: string) => void;
  closeOption?: boolean;
  /** Whether another message covers this one. */
  isWaiting?: boolean;
}

/** A message at the bottom of the screen, above the keyboard and the buttons there. */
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
  const { top, bottom, inset } = useRoom();
  const isShown = visible && Boolean(message);
  useTimeOut(isShown && !action, autoHideDuration, onClose);
  if (!isShown) return null;

  const { ground, text, Icon } = (isVorna ? newLooks : classicLooks)[type];
  const hasCloseButton = isVorna || closeOption;
  return (
    <View style={[styles.strip, { top }, isVorna && styles.margins]}>
      <Rise>
        <LiveMessage
          testID="componentUISnackBar"
          // Screen readers read it as one element, unless it has a button.
          accessible={!hasCloseButton && !action}
          spoken={accessLabel ?? message}
          accessibilityLabel={accessLabel}
          style={[
            styles.bar,
            isVorna ? styles.card : { paddingBottom: PADDING + inset },
            { backgroundColor: ground },
            isWaiting && styles.waiting,
          ]}
        >
          <View style={styles.content}>
            {isVorna && <View style={styles.icon}>{Icon && <Icon size={24} color={text} />}</View>}
            <VornaText
              kind="secondary"
              accessibilityLabel={message}
              style={[styles.message, { color: text }]}
            >
              {message}
            </VornaText>
            {hasCloseButton && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="Fechar alerta"
                accessibilityHint="Aperte para fechar o alerta"
                onPress={() => handleDismiss?.(id)}
                hitSlop={12}
                style={({ pressed }) => [styles.close, pressed && styles.pressed]}
              >
                <X size={24} color={text} />
              </Pressable>
            )}
          </View>
          {action && (
            <Pressable
              accessibilityRole="button"
              onPress={action.onClick}
              hitSlop={{ top: 14, bottom: 14, left: 8, right: 8 }}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <VornaText kind="label" style={{ color: text }}>
                {action.label}
              </VornaText>
            </Pressable>
          )}
        </LiveMessage>
      </Rise>
      <View style={[styles.below, { height: isVorna ? bottom + inset : bottom }]} />
    </View>
  );
};

/**
 * Where the message is placed. The buttons at the bottom include the height of the system's bar. If there
 * are no buttons and no keyboard, the message itself gets that height as padding.
 */
function useRoom() {
  const { top, bottom } = useInsets();
  const pinned = usePinnedHeight();
  const keyboard = useKeyboardHeight();
  const taken = keyboard || pinned > bottom ? keyboard + pinned : 0;
  return { top, bottom: taken, inset: taken ? 0 : bottom };
}

function useTimeOut(isRunning: boolean, duration: number, onTimeOut?: () => void) {
  const latest = useLatest(onTimeOut);
  useEffect(() => {
    if (!isRunning || !Number.isFinite(duration)) return;
    const timer = setTimeout(() => latest.current?.(), duration);
    return () => clearTimeout(timer);
  }, [isRunning, duration, latest]);
}

type Looks = Record<SnackBarType, { ground: string; text: string; Icon?: LucideIcon }>;

const { palette, v2 } = theme;
const { white, black } = palette.common;
const { supportInfo, supportWarning, supportSucess, supportDanger } = v2.palette;
const infoBlue = { ground: supportInfo[100], text: supportInfo[700] };
const plain = { ground: palette.grey.darkest, text: white };
// Light backgrounds have black text, because white would not be readable.
const info = { ground: palette.secondary.main, text: black };

const classicLooks: Looks = {
  default: plain,
  info,
  infoBlue,
  warning: { ground: palette.warning.main, text: black },
  success: { ground: palette.success.main, text: black },
  error: { ground: palette.error.main, text: white },
};

const newLooks: Looks = {
  default: plain,
  info,
  infoBlue: { ...infoBlue, Icon: Info },
  warning: { ground: supportWarning[300], text: supportWarning[900], Icon: TriangleAlert },
  success: { ground: supportSucess[500], text: white, Icon: CircleCheck },
  error: { ground: supportDanger[500], text: white, Icon: CircleX },
};

const PADDING = 14;

const styles = StyleSheet.create({
  // Presses beside the message go to the screen behind it.
  strip: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: '100%',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  // Above a tall sheet there may be too little room for the message. It then covers the sheet's top.
  below: { flexShrink: 1, pointerEvents: 'none' },
  margins: { paddingHorizontal: 24, paddingBottom: 10 },
  bar: {
    minHeight: 60,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 16,
    rowGap: 8,
    paddingVertical: PADDING,
    paddingHorizontal: 16,
  },
  card: { borderRadius: v2.border.radius.md },
  waiting: { opacity: 0, pointerEvents: 'none' },
  // If less room than this is left for the text, the button goes to the next line.
  content: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 200,
    flexDirection: 'row',
    alignItems: 'center',
  },
  icon: { width: 24, height: 24 },
  message: { width: '80%', flexShrink: 1, paddingHorizontal: 8 },
  close: { marginLeft: 'auto' },
  pressed: { opacity: 0.72 },
});
