import { TheText, type TheTextProps } from '@/components/TheText';
import { formatCurrency, formatForAccessibility } from '@/services/brazil';

interface AmountLineProps extends TheTextProps {
  /** The text before the amount, with its colon. */
  label: string;
  amount: number;
}

/** A short text and an amount in a header. */
export const AmountLine = ({ label, amount, ...text }: AmountLineProps) => (
  <TheText variant="caption" color="white" accessibilityLabel={spoken(label, amount)} {...text}>
    {`${label} ${formatCurrency(amount)}`}
  </TheText>
);

/** The text for screen readers, such as "Pago por você: R$ 12,50 ." */
export const spoken = (label: string, amount: number) =>
  `${label.replace(/:$/, '')}: ${formatForAccessibility(amount)}.`;
