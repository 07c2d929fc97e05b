import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { Pressable, StyleSheet } from 'react-native';
import { theme } from '@/theme';

const { v2 } = theme;

interface PasswordToggleProps {
  /** Whether the password is readable now. */
  visible: boolean;
  onPress: () => void;
}

/** The eye at the end of a password field: shows and hides what was typed. */
export const PasswordToggle = ({ visible, onPress }: PasswordToggleProps) => {
  const Icon = visible ? EyeOff : Eye;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={visible ? 'Ocultar senha' : 'Mostrar senha'}
      hitSlop={12}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon size={24} color={v2.palette.neutral[700]} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { width: 24, height: 24 },
  pressed: { opacity: 0.5 },
});
