import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { Pressable, StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface QuantityInputProps {
  quantity: number;
  onChange: (quantity: number) => void;
}

const LEAST = 1;
const MOST = 10;

/** How many packs, from one to ten. */
export const QuantityInput = ({ quantity, onChange }: QuantityInputProps) => {
  const step = (by: number, limit: number, Icon: typeof Plus, accessibilityLabel: string) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={quantity === limit}
      disabled={quantity === limit}
      onPress={() => onChange(quantity + by)}
      style={({ pressed }) => [styles.step, (pressed || quantity === limit) && styles.faded]}
    >
      <Icon size={20} color={theme.palette.common.white} />
    </Pressable>
  );
  return (
    <View style={styles.pill}>
      {step(-1, LEAST, Minus, 'Diminuir Quantidade')}
      <TheText
        variant="h5"
        fullWidth={false}
        style={styles.number}
        accessibilityLabel={`Quantidade é ${quantity}`}
      >
        {quantity}
      </TheText>
      {step(1, MOST, Plus, 'Aumentar Quantidade')}
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    flex: 2,
    minWidth: 132,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 28,
    backgroundColor: theme.palette.primary.main,
  },
  step: { width: 44, height: 56, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.4 },
  number: { color: theme.palette.common.white },
});
