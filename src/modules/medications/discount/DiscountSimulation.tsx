/*
 * Turns a price and two percentages into a framed calculation. calculate gives the amounts,
 * Deduction draws a row for each of the two steps, and the subtotal between them is the amount
 * that the second percentage applies to.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { calculate } from './example';
import { type FrameColor, frame } from './frame';

interface DiscountSimulationProps {
  price: number;
  tavelmiraLabel?: string;
  /**
   * The defaults replace only undefined, so a 0 stays 0. The row then shows 0% without an amount,
   * and the subtotal equals the price.
   */
  tavelmiraDiscount?: number;
  coParticipationLabel?: string;
  coParticipationDiscount?: number;
  /**
   * One of the palette names that frame looks up in the theme, not a free colour value.
   */
  borderColor?: FrameColor;
}

/** Shows the steps of an example: first the discount, then the company's share of the rest. */
export const DiscountSimulation = ({
  price = 100,
  tavelmiraLabel = 'Desconto Tavelmira',
  tavelmiraDiscount = 30,
  coParticipationLabel = 'Co-participação da empresa',
  coParticipationDiscount = 50,
  borderColor = 'primary',
}: DiscountSimulationProps) => {
  // With the defaults, discount is 30, discounted is 70 and coParticipation is 35. The price that
  // is left to pay is also calculated, but this component doesn't show it.
  const { discount, discounted, coParticipation } = calculate({
    price,
    tavelmiraDiscount,
    coParticipationDiscount,
  });
  return (
    <View style={frame(borderColor)}>
      <Deduction label={tavelmiraLabel} percent={tavelmiraDiscount} value={discount} />
      <View style={styles.subtotal}>
        <TheText variant="body1" color="textSecondary" align="right">
          {`R$ ${amount(discounted)}`}
        </TheText>
      </View>
      <Deduction
        label={coParticipationLabel}
        percent={coParticipationDiscount}
        value={coParticipation}
      />
    </View>
  );
};

/**
 * The percentage is shown in any case, the amount only if it isn't zero. Without that check a zero
 * would leave a bare "- R$", because amount gives an empty text for it.
 */
const Deduction = ({
  label,
  percent,
  value,
}: {
  label: string;
  percent: number;
  /**
   * The amount to take off, as a positive number. The row writes the minus sign itself.
   */
  value: number;
}) => (
  <View style={styles.row}>
    <BadgePercent size={18} color={theme.palette.primary.main} />
    <View style={styles.label}>
      <TheText variant="body2" color="textSecondary">
        {label}
      </TheText>
    </View>
    <View style={styles.values}>
      <TheText variant="body1" color="primary" weight="medium">{`${percent}%`}</TheText>
      {value !== 0 && (
        <TheText variant="body2" color="textSecondary">{`- R$ ${amount(value)}`}</TheText>
      )}
    </View>
  </View>
);

/** Gives an amount with two decimals after a point. Zero gives an empty text. */
const amount = (value: number) => (value === 0 ? '' : value.toFixed(2));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
  values: { alignItems: 'flex-end' },
  subtotal: {
    alignSelf: 'flex-end',
    minWidth: 96,
    marginVertical: 12,
    paddingTop: 8,
    borderTopWidth: 0.5,
    borderTopColor: theme.palette.common.black,
  },
});
