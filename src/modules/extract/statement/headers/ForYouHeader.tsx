/*
 * Shows three sums of the current cycle, the renewal, and a button that opens a modal explaining
 * the sums. The amounts are shown as they arrive in `balance`; nothing is added up here. The only
 * state is whether the modal is open. The modal sits outside the skeleton, so loading does not
 * replace it.
 */
import Info from 'lucide-react-native/icons/info';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { SkeletonContent } from '@/components/SkeletonContent';
import { TheModal } from '@/components/TheModal';
import { TheText } from '@/components/TheText';
import { StatementHeaderSkeleton } from '@/flows/statement';
import { formatCurrency } from '@/services/brazil';
import type { MassifiedBalance } from '@/services/statement';
import { theme } from '@/theme';

interface ForYouHeaderProps {
  /**
   * An empty or absent `renewal` is shown as four dashes.
   */
  balance: MassifiedBalance;
  isLoading: boolean;
}

/** The header of the current cycle for companies that show list price, discount and paid price. */
export const ForYouHeader = ({ balance, isLoading }: ForYouHeaderProps) => {
  const [isExplained, setIsExplained] = useState(false);
  // Both feed the size of the modal. Its height limit grows with the text size but never drops
  // below 110: a scale of 1.5 gives 165, and 0.85 still gives 110. Its width limit leaves 40 of
  // the window free: 390 becomes 350.
  const { width, fontScale } = useWindowDimensions();
  // Shared by the modal's own `onClose` and the button with the cross.
  const close = () => setIsExplained(false);
  return (
    <View style={styles.header}>
      <SkeletonContent isLoading={isLoading} layout={StatementHeaderSkeleton}>
        <View style={styles.row}>
          <Sum label="Total" amount={balance.totalPmc} />
          <Sum label="Desconto" amount={balance.totalDiscount} />
          <Sum label="Pago por você" amount={balance.total} />
        </View>
        <View style={styles.renewal}>
          <TheText color="white">{`Renovação: ${balance.renewal || '----'}`}</TheText>
          <IconButton accessibilityLabel="Descrição" onPress={() => setIsExplained(true)}>
            <Info size={20} color={theme.palette.common.white} />
          </IconButton>
        </View>
      </SkeletonContent>
      <TheModal
        open={isExplained}
        onClose={close}
        customButton
        bgcolor="white"
        maxHeight={110 * Math.max(fontScale, 1)}
        maxWidth={width - 40}
      >
        <View>
          <View style={styles.renewal}>
            <TheText variant="h4" fullWidth={false}>
              Descrição
            </TheText>
            <IconButton accessibilityLabel="Fechar" onPress={close}>
              <X size={24} color={theme.palette.primary.main} />
            </IconButton>
          </View>
          <TheText variant="body2">Total: Desconto + Pago por você.</TheText>
          <TheText variant="body2">Desconto: Total de desconto.</TheText>
        </View>
      </TheModal>
    </View>
  );
};

/**
 * A bordered box with a label over an amount. `accessible` makes the two texts one element, so the
 * screen reader reads them together. A long amount shrinks to stay on one line instead of
 * wrapping.
 */
const Sum = ({ label, amount }: { label: string; amount: number }) => (
  <View accessible style={styles.sum}>
    <TheText variant="body2" color="white" align="center">
      {label}
    </TheText>
    <TheText
      color="white"
      weight="medium"
      align="center"
      numberOfLines={1}
      adjustsFontSizeToFit
      style={styles.amount}
    >
      {formatCurrency(amount)}
    </TheText>
  </View>
);

/**
 * The boxes share the row equally from a basis of 0, but none gets narrower than 100. Three of
 * them with two gaps of 8 need 316; in a narrower row the last one wraps.
 */
const styles = StyleSheet.create({
  header: { gap: 12, padding: 16, backgroundColor: theme.palette.primary.main },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  sum: {
    flexGrow: 1,
    flexBasis: 0,
    minWidth: 100,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    borderWidth: 1,
    borderColor: theme.palette.common.white,
    borderRadius: 4,
  },
  amount: { fontSize: 20 },
  renewal: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
