import { VornaText, type VornaTextProps } from '@/components/VornaText';
import { formatCurrency, formatForAccessibility } from '@/services/brazil';
import { useFit } from './useFit';

interface MoneyProps extends Omit<VornaTextProps, 'children'> {
  amount: number;
  /** A text for screen readers, such as "Saldo". They say it before the amount. */
  spokenAs?: string;
}

/** An amount in reais. All digits have the same width, so that it doesn't jump when it changes. */
export const Money = ({ amount, spokenAs, kind = 'strong', style, ...text }: MoneyProps) => (
  <VornaText
    ref={useFit()}
    accessibilityLabel={[spokenAs, formatForAccessibility(amount).trim()].filter(Boolean).join(' ')}
    numberOfLines={1}
    adjustsFontSizeToFit
    {...text}
    kind={kind}
    style={[digits, style]}
  >
    {formatCurrency(amount)}
  </VornaText>
);

const digits = { fontVariant: ['tabular-nums'] } as const satisfies VornaTextProps['style'];
