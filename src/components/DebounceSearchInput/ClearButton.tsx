import X from 'lucide-react-native/icons/x';
import { Pressable } from 'react-native';

interface ClearButtonProps {
  onPress: () => void;
  color: string;
  size: number;
}

export const ClearButton = ({ onPress, color, size }: ClearButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Limpar busca"
    hitSlop={14}
    onPress={onPress}
    style={({ pressed }) => pressed && { opacity: 0.5 }}
  >
    <X size={size} color={color} />
  </Pressable>
);
