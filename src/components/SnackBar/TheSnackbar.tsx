import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import X from 'lucide-react-native/icons/x';
import { type ReactNode, useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { useInsets } from '@/components/Screen';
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
  isVorna?: boolean | null;
  id?: string;
  handleDismiss?: (id: string) => void;
  /** The classic look has a close button only when this is true; the new look always has one. */
  closeOption?: boolean;
}

/** One message at the bottom of the screen, in the look of either interface. */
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
}: TheSnackbarProps) => {
  const insets = useInsets();
  const isShown = visible && Boolean(message);
  useTimeOut(isShown && !action, autoHideDuration, onClose);
  if (!isShown) return null;

  const look = looks[type];
  const textColor = type === 'infoBlue' ? infoBlue : white;
  const hasCloseButton = isVorna || closeOption;
  return (
    <Rise
      style={[
        styles.strip,
        isVorna
          ? { paddingHorizontal: 24, paddingBottom: insets.bottom }
          : { minHeight: 60, paddingBottom: insets.bottom, backgroundColor: look.classic },
      ]}
    >
      <LiveMessage
        testID="componentUISnackBar"
        // One element for the screen reader, unless there is something to press in it.
        accessible={!hasCloseButton && !action}
        spoken={accessLabel ?? message}
        accessibilityLabel={accessLabel}
        style={[
          styles.bar,
          isVorna ? [styles.vorna, { backgroundColor: look.vorna }] : styles.classic,
        ]}
      >
        <View style={styles.message}>
          {isVorna && <View style={styles.icon}>{look.icon}</View>}
          <Text accessibilityLabel={message} style={[styles.text, { color: textColor }]}>
            {message}
          </Text>
        </View>
        {action && (
          <Pressable
            accessibilityRole="button"
            onPress={action.onClick}
            hitSlop={8}
            style={({ pressed }) => [styles.action, pressed && styles.pressed]}
          >
            <Text style={[styles.actionLabel, { color: textColor }]}>{action.label}</Text>
          </Pressable>
        )}
        {hasCloseButton && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Fechar alerta"
            accessibilityHint="Aperte para fechar o alerta"
            onPress={() => handleDismiss?.(id)}
            hitSlop={12}
            style={({ pressed }) => [styles.icon, pressed && styles.pressed]}
          >
            <X size={24} color={textColor} />
          </Pressable>
        )}
      </LiveMessage>
    </Rise>
  );
};

function useTimeOut(isRunning: boolean, duration: number, onTimeOut?: () => void) {
  const latest = useLatest(onTimeOut);
  useEffect(() => {
    if (!isRunning || !Number.isFinite(duration)) return;
    const timer = setTimeout(() => latest.current?.(), duration);
    return () => clearTimeout(timer);
  }, [isRunning, duration, latest]);
}

const { palette, v2 } = theme;
const white = '#FFFFFF';
const infoBlue = v2.palette.supportInfo[700];

const looks: Record<SnackBarType, { classic: string; vorna: string; icon?: ReactNode }> = {
  default: { classic: palette.grey.darkest, vorna: palette.grey.darkest },
  info: { classic: palette.secondary.main, vorna: palette.secondary.main },
  infoBlue: {
    classic: v2.palette.supportInfo[100],
    vorna: v2.palette.supportInfo[100],
    icon: <Info size={24} color={infoBlue} />,
  },
  warning: {
    classic: palette.warning.main,
    vorna: v2.palette.supportWarning[300],
    icon: <TriangleAlert size={24} color={v2.palette.supportWarning[900]} />,
  },
  success: {
    classic: palette.success.main,
    vorna: v2.palette.supportSucess[500],
    icon: <CircleCheck size={24} color={white} />,
  },
  error: {
    classic: palette.error.main,
    vorna: v2.palette.supportDanger[500],
    icon: <CircleX size={24} color={white} />,
  },
};

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  classic: { paddingHorizontal: 8 },
  vorna: { marginBottom: 10, borderRadius: v2.border.radius.md },
  message: { flexDirection: 'row', alignItems: 'center', width: '80%', flexShrink: 1 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  text: {
    flexShrink: 1,
    paddingHorizontal: 8,
    fontFamily: v2.font.family.regular,
    fontSize: v2.font.size.bodySm,
    lineHeight: 20,
  },
  action: { paddingVertical: 8, paddingHorizontal: 8 },
  actionLabel: {
    fontFamily: v2.font.family.medium,
    fontSize: v2.font.size.bodySm,
    lineHeight: 20,
    textTransform: 'uppercase',
  },
  pressed: { opacity: 0.6 },
});
