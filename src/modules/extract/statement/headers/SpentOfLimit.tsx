/*
 * Shows the spent amount against its limit as a bar, or by itself when the limit counts as
 * unlimited.
 */
import { View } from 'react-native';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import { spoken } from './AmountLine';
import { ProgressBar } from './ProgressBar';

/** A greater limit counts as unlimited, and no bar is shown. */
const LARGEST_LIMIT = 999_999;

interface SpentOfLimitProps {
  spent: number;
  limit: number;
}

export const SpentOfLimit = ({ spent, limit }: SpentOfLimitProps) => {
  // A limit of exactly 999,999 still gets the bar. 150 spent of 600 gives 25 percent. For a limit
  // of 0 the division gives no number or infinity, which `ProgressBar` turns into an empty or a
  // full bar.
  if (limit <= LARGEST_LIMIT) {
    return (
      <ProgressBar
        progressLimit={(spent * 100) / limit}
        left={{
          label: 'Total gasto',
          value: formatCurrency(spent),
          spoken: spoken('Total gasto', spent),
        }}
        right={{
          label: 'Limite total',
          value: formatCurrency(limit),
          spoken: spoken('Limite total', limit),
        }}
      />
    );
  }
  return (
    <View accessible accessibilityLabel={spoken('Total gasto', spent)}>
      <TheText color="white">Total gasto</TheText>
      <TheText variant="h3" color="white">
        {formatCurrency(spent)}
      </TheText>
    </View>
  );
};
