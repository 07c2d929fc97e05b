/*
 * Turns a balance and its limit into a bar whose filled width is the share still left, over a
 * faint track in the model's colours. It keeps no state, so each render works out the share from
 * the props.
 */
import { StyleSheet, View } from 'react-native';
import type { BalanceItem } from '@/records/wallet';
import { screenStyleConfig } from '../screenStyleConfig';

type Props = { benefit: Pick<BalanceItem, 'model' | 'balance' | 'amount'> };

/** A bar that shows which part of the limit is left. Not shown without a limit. */
export const BalanceBar = ({ benefit: { model, balance, amount } }: Props) => {
  // This also keeps the division below from a zero `amount`.
  if (amount <= 0) return null;
  // A balance of 50 with an amount of 200 gives 25. A negative balance is drawn with width 0, and
  // anything beyond 100 is cut by the bar's hidden overflow.
  const percent = (balance * 100) / amount;
  const { progressBarUsedColor, progressBarBgColor } = screenStyleConfig[model];
  return (
    <View accessibilityLabel="Barra de progresso" style={styles.bar}>
      <View
        accessibilityLabel="Barra de progresso"
        style={[styles.track, { backgroundColor: progressBarBgColor }]}
      />
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={`Barra de progresso quantidade utilizada ${percent}%`}
        style={[
          styles.used,
          { width: `${Math.max(percent, 0)}%`, backgroundColor: progressBarUsedColor },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', height: 6, borderRadius: 4, overflow: 'hidden' },
  track: { ...StyleSheet.absoluteFill, opacity: 0.08 },
  used: { height: '100%' },
});
