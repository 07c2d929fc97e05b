import { TheText, type TheTextProps } from '@/components/TheText';
import { formatCurrency, formatForAccessibility } from '@/services/brazil';

interface AmountLineProps extends TheTextProps {
  /** With its colon, if it has one. */
  label: string;
  amount: number;
}

/** A few words and an amount on a header. */
export const AmountLine = ({ label, amount, ...text }: AmountLineProps) => (
  <TheText variant="caption" color="white" accessibilityLabel={spoken(label, amount)} {...text}>
    {`${label} ${formatCurrency(amount)}`}
  </TheText>
);

/** "Pago por você: R$ 12,50 ." */
export const spoken = (label: string, amount: number) =>
  `${label.replace(/:$/, '')}: ${formatForAccessibility(amount)}.`;
