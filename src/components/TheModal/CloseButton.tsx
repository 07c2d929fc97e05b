import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet } from 'react-native';
import { theme } from '@/theme';

const { palette } = theme;

interface CloseButtonProps {
  onPress?: () => void;
  /** The place of the button, which depends on the dialog's look. */
  place: 'narrow' | 'wide' | 'titleBar';
}

/** The cross with which the user closes a dialog. */
export const CloseButton = ({ onPress, place }: CloseButtonProps) => {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Fechar"
      hitSlop={13}
      onPress={onPress}
      style={({ pressed }) => [styles.button, styles[place], pressed && styles.pressed]}
    >
      <X size={22} color={palette.grey.medium} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { position: 'absolute', zIndex: 100 },
  wide: { top: 10, right: 10 },
  narrow: { top: -20, right: -20 },
  titleBar: { top: 16, right: 10 },
  pressed: { opacity: 0.5 },
});
