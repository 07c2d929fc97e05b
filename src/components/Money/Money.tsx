import { VornaText, type VornaTextProps } from '@/components/VornaText';
import { formatCurrency, formatForAccessibility } from '@/services/brazil';
import { useFit } from './useFit';

interface MoneyProps extends Omit<VornaTextProps, 'children'> {
  amount: number;
  /** Dots in place of the digits; the amount is still spoken. */
  isHidden?: boolean;
  /** Spoken before the amount, such as "Saldo". */
  spokenAs?: string;
}

/** An amount in reais, whose digits keep their places when it changes. */
export const Money = ({
  amount,
  isHidden,
  spokenAs,
  kind = 'strong',
  style,
  ...text
}: MoneyProps) => (
  <VornaText
    ref={useFit()}
    accessibilityLabel={[spokenAs, formatForAccessibility(amount).trim()].filter(Boolean).join(' ')}
    numberOfLines={1}
    adjustsFontSizeToFit
    {...text}
    kind={kind}
    style={[digits, style]}
  >
    {isHidden ? HIDDEN : formatCurrency(amount)}
  </VornaText>
);

const HIDDEN = 'R$ ••••';

const digits = { fontVariant: ['tabular-nums'] } as const satisfies VornaTextProps['style'];
