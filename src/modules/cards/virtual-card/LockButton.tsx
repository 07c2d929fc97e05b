/*
 * Draws a round lock button with its label below. One flag, `isActive`, picks both label and icon,
 * and the press goes straight to the caller, so the button holds no state of its own.
 */
import Lock from 'lucide-react-native/icons/lock';
import LockOpen from 'lucide-react-native/icons/lock-open';
import { Pressable, StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface LockButtonProps {
  isActive: boolean;
  onPress: () => void;
}

/** The button that blocks or unblocks the card. */
export const LockButton = ({ isActive, onPress }: LockButtonProps) => {
  // Names the action that a press will take, not the present state: an active card gives
  // "Bloquear" with a closed lock, a blocked one "Desbloquear" with an open lock. Screen readers
  // get the same word.
  const label = isActive ? 'Bloquear' : 'Desbloquear';
  const Icon = isActive ? Lock : LockOpen;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <View style={styles.circle}>
        <Icon size={28} color={theme.palette.primary.main} />
      </View>
      <TheText variant="body2" align="center" color="textSecondary">
        {label}
      </TheText>
    </Pressable>
  );
};

/**
 * `alignSelf` keeps the touch area as wide as its content instead of the whole screen.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'center', alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.6 },
  circle: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.palette.common.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.16)',
  },
});
