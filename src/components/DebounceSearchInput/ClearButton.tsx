/*
 * An icon button that calls `onPress` when it is pressed; its owner decides what clearing means.
 */
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet } from 'react-native';

interface ClearButtonProps {
  onPress: () => void;
  color: string;
  width?: number;
}

export const ClearButton = ({ onPress, color, width = 20 }: ClearButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Limpar busca"
    hitSlop={14}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <X width={width} height={20} color={color} />
  </Pressable>
);

/**
 * The margin takes back the padding: with a width of 16 the button measures 24 by 28 but occupies
 * 16 by 20.
 */
const styles = StyleSheet.create({
  // Large enough to hit, also in browsers, which know no `hitSlop`.
  button: { padding: 4, margin: -4 },
  pressed: { opacity: 0.5 },
});
