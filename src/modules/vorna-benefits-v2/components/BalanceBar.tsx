import { View } from 'react-native';
import { ProgressBar } from '@/components/Progress';
import type { BalanceItem } from '@/records/wallet';
import { screenStyleConfig } from '../screenStyleConfig';

type Props = { benefit: Pick<BalanceItem, 'model' | 'balance' | 'amount'> };

/** How much of its limit a balance is; without a limit there is nothing to compare. */
export const BalanceBar = ({ benefit: { model, balance, amount } }: Props) =>
  amount > 0 ? (
    <View style={wide}>
      <ProgressBar
        value={balance / amount}
        color={screenStyleConfig[model].progressBarUsedColor}
        accessibilityLabel={`Barra de progresso quantidade utilizada ${(balance * 100) / amount}%`}
      />
    </View>
  ) : null;

const wide = { alignSelf: 'stretch' } as const;
