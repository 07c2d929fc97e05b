/*
 * Draws the button that leads from a balance to its statement, reporting the press before it
 * navigates.
 */
import { Pressable, StyleSheet } from 'react-native';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';

interface LinkToExtractProps {
  trackTextExtract?: () => void;
  /** The id of a wallet balance. Without it the link opens the statement of the pharmacy benefit. */
  balanceId?: string | null;
}

export const LinkToExtract = ({ trackTextExtract, balanceId }: LinkToExtractProps) => {
  const { navigate } = useNavigation();
  const open = () => {
    // Optional, so a card without tracking still opens its statement.
    trackTextExtract?.();
    // A null or undefined id falls through to the pharmacy statement. A wallet id travels as a
    // parameter, which tells the other screen the balance to open.
    if (balanceId) navigate('vorna-benefits', { balanceId });
    else navigate('extract/main');
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Ver Extrato"
      accessibilityHint="Irá para a tela de compras"
      hitSlop={8}
      onPress={open}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <TheText color="white" weight="bold" align="center">
        Ver Extrato
      </TheText>
    </Pressable>
  );
};

/**
 * The padding is small, so `hitSlop` extends the touch area by 8 points on each side without
 * changing the look.
 */
const styles = StyleSheet.create({
  button: { marginTop: 5, padding: 5, borderRadius: 3, backgroundColor: '#005357' },
  pressed: { opacity: 0.72 },
});
