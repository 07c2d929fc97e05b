/*
 * Shows the total of a closed month over a faint padlock, followed by rows that break the amount
 * down. The rows come from `massified` when it is given and from `balance` otherwise, but the
 * large total is taken from `balance` in both cases. `showSubsidized` decides how many rows
 * appear, how tall the padlock is and which skeleton is used.
 */
import { StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { SkeletonContent } from '@/components/SkeletonContent';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import type { balanceByCycle, MassifiedBalance } from '@/services/statement';
import { theme } from '@/theme';
import { InvoiceCloseSkeleton } from './InvoiceCloseSkeleton';
import { LockExtractHeader } from './LockExtractHeader';
import type { HeaderFlags } from './useHeaderFlags';

interface InvoiceCloseProps {
  /** The name of the month, in lower case. */
  month: string;
  balance: ReturnType<typeof balanceByCycle>;
  /** Some companies show these amounts in place of who paid which part. */
  massified?: MassifiedBalance;
  features: HeaderFlags;
  isLoading: boolean;
}

/** The header with the total of a closed cycle. */
export const InvoiceClose = ({
  month,
  balance,
  massified,
  features,
  isLoading,
}: InvoiceCloseProps) => {
  // With the flag the padlock gets 185 for the three rows, without it 105 for one row.
  const { showSubsidized } = features;
  // Without the flag only the last row of the chosen list is shown, so the order in both functions
  // below matters: "Pago por você" remains for massified amounts, "Pago à vista" for the others.
  const lines = massified ? massifiedLines(massified) : paymentLines(balance);
  return (
    <View style={styles.header}>
      <View style={styles.lock}>
        <LockExtractHeader height={showSubsidized ? 185 : 105} />
      </View>
      <SkeletonContent isLoading={isLoading} layout={InvoiceCloseSkeleton(features)}>
        <TheText color="white">{`Total gasto em ${month}`}</TheText>
        <TheText variant="h3" color="white">
          {formatCurrency(balance.total)}
        </TheText>
        {(showSubsidized ? lines : lines.slice(-1)).map(([label, amount], at, shown) => (
          <View key={label}>
            <View accessible style={styles.line}>
              <TheText color="white" style={styles.label}>
                {label}
              </TheText>
              <TheText color="white" weight="medium">
                {formatCurrency(amount)}
              </TheText>
            </View>
            {at < shown.length - 1 && <Hr size={0.5} />}
          </View>
        ))}
      </SkeletonContent>
    </View>
  );
};

/**
 * The label is also the key of its row, so labels must not repeat within a list.
 */
type Lines = readonly (readonly [label: string, amount: number])[];

const massifiedLines = ({ totalPmc, totalDiscount, total }: MassifiedBalance): Lines => [
  ['Total', totalPmc],
  ['Desconto', totalDiscount],
  ['Pago por você', total],
];

/**
 * Cash is part of the first row and appears again by itself in the last. Cash 10, payroll 30 and
 * subsidized 60 give 40, 60 and 10.
 */
const paymentLines = ({ cash, payroll, subsidized }: InvoiceCloseProps['balance']): Lines => [
  ['Pago por você', cash + payroll],
  ['Pago pela empresa', subsidized],
  ['Pago à vista', cash],
];

/**
 * The padlock is taken out of the layout and drawn first, so the texts lie over it and keep their
 * positions.
 */
const styles = StyleSheet.create({
  header: { padding: 16, backgroundColor: theme.palette.grey.contrastText },
  lock: { position: 'absolute', right: 0, bottom: 0 },
  line: { flexDirection: 'row', gap: 16, paddingVertical: 8 },
  label: { flex: 1 },
});
