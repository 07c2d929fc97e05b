import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface QuantityInputProps {
  quantity: number;
  onChange: (quantity: number) => void;
}

const LEAST = 1;
const MOST = 10;

/** Lets the user choose how many packs, from one to ten. */
export const QuantityInput = ({ quantity, onChange }: QuantityInputProps) => {
  const { width } = useWindowDimensions();
  const step = (by: number, limit: number, Icon: typeof Plus, accessibilityLabel: string) => (
    <Pressable
      testID={`QuantityInput-${by > 0 ? 'plus' : 'minus'}Button`}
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
    <View style={[styles.pill, { width: width * 0.32 }]}>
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
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 35,
    backgroundColor: theme.palette.primary.main,
  },
  step: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.4 },
  number: { color: theme.palette.common.white },
});
