/*
 * Draws a benefit's balance centred under a label, in the text colour that `screenStyleConfig`
 * holds for the benefit's model. The bar and the renewal line are optional and appear below the
 * amount. A caller's `label` changes only the visible words: screen readers still hear "Saldo
 * disponível" for it.
 */
import CalendarSync from 'lucide-react-native/icons/calendar-sync';
import { StyleSheet, View } from 'react-native';
import { Money } from '@/components/Money';
import { VornaText } from '@/components/VornaText';
import type { BalanceItem } from '@/records/wallet';
import { formatCurrency } from '@/services/brazil';
import { theme } from '@/theme';
import { screenStyleConfig } from '../screenStyleConfig';
import { BalanceBar } from './BalanceBar';

type Props = {
  benefit: BalanceItem;
  label?: string;
  /**
   * The bar still draws nothing if the benefit's `amount` is zero or less, because `BalanceBar`
   * checks that itself.
   */
  hasBar?: boolean;
  /** The text that says when the balance is renewed. */
  renewal?: string;
};

/** The balance of a benefit in large letters. */
export const AvailableBalance = ({
  benefit,
  label = 'Saldo disponível',
  hasBar = false,
  renewal,
}: Props) => {
  const { title, balance, model } = benefit;
  // The first letter is left out on purpose: the label puts "S" before it ("Saldo disponível…")
  // and the hint "O s" ("O saldo disponível…").
  const spoken = `aldo disponível do benefício ${title} é ${formatCurrency(balance)}`;
  return (
    <View style={styles.block}>
      <VornaText accessibilityLabel="Saldo disponível" accessibilityHint="Saldo disponível abaixo">
        {label}
      </VornaText>
      <Money
        kind="balance"
        amount={balance}
        accessibilityLabel={`S${spoken}`}
        accessibilityHint={`O s${spoken}`}
        style={{ color: screenStyleConfig[model].availableTextColor }}
      />
      {hasBar && <BalanceBar benefit={benefit} />}
      {renewal && (
        <View style={styles.renewal}>
          <CalendarSync size={16} color={theme.v2.palette.neutral[700]} />
          <VornaText kind="secondary" accessibilityHint={renewal}>
            {renewal}
          </VornaText>
        </View>
      )}
    </View>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: space.xs },
  renewal: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
