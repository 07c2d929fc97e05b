import X from 'lucide-react-native/icons/x';
import { Pressable } from 'react-native';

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
    style={({ pressed }) => pressed && { opacity: 0.5 }}
  >
    <X width={width} height={20} color={color} />
  </Pressable>
);
