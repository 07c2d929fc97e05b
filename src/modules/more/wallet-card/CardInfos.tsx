/*
 * Lays out a card's name, number, expiry date and security code as labelled fields, each with its
 * own wording for screen readers. The card type decides the size of the digits, how the number is
 * written and whether it can be copied. `memo` skips a new render as long as the props stay the
 * same.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { CardInfosSkeleton } from './CardInfosSkeleton';
import { CopyButton } from './CopyButton';

const { font, space } = theme.v2;

interface CardInfosProps {
  type: 'VIRTUAL_CARD' | 'EMBOSSED_CARD';
  /**
   * Null, undefined and an empty text all leave the field out. The same holds for the expiry date
   * and the security code.
   */
  name?: string | null;
  /** The whole number of a virtual card, or the last four digits of a physical card. */
  number: string;
  expirationDate?: string | null;
  secureCode?: string;
  /**
   * True unless the caller says otherwise, so a caller that already has the data must pass `false`
   * or the skeleton stays.
   */
  isLoading?: boolean;
  /**
   * Has an effect on virtual cards only, because a physical card's number here is just its last
   * four digits.
   */
  showCopyButton?: boolean;
}

/** Shows the data that are printed on the card, in large letters. */
export const CardInfos = memo(function CardFields({
  type,
  name,
  number,
  expirationDate,
  secureCode,
  isLoading = true,
  showCopyButton = true,
}: CardInfosProps) {
  if (isLoading) return <CardInfosSkeleton />;
  const isVirtual = type === 'VIRTUAL_CARD';
  // The spoken text has to match what `number` holds. For a physical card with "1234" the screen
  // shows "•••• •••• •••• 1234" and the reader hears that these are the last numbers, without the
  // dots.
  const spokenNumber = isVirtual
    ? `Os números do cartão são ${number}`
    : `Os últimos números do cartão são ${number}`;

  // The optional fields use `? … : null` instead of `&&`, which would hand an empty string itself
  // to the `View`. React Native expects text to be inside a `Text`.
  return (
    <View style={styles.fields}>
      {name ? (
        <Field
          label="Nome"
          spokenLabel="Nome no cartão"
          spoken={`O nome no cartão é ${name}`}
          hint={`O nome no cartão é  ${name}`}
        >
          {name}
        </Field>
      ) : null}
      <View style={styles.row}>
        <Field
          label="Número"
          spokenLabel="Número do cartão "
          labelHint="Número do cartão"
          spoken={spokenNumber}
          isLarge={isVirtual}
        >
          {isVirtual ? number : `•••• •••• •••• ${number}`}
        </Field>
        {isVirtual && showCopyButton && <CopyButton content={number} />}
      </View>
      <View style={styles.row}>
        {expirationDate ? (
          <Field
            label="Validade"
            spokenLabel="Validade do cartão"
            spoken={`A validade do cartão é ${expirationDate}`}
            isLarge={isVirtual}
          >
            {expirationDate}
          </Field>
        ) : null}
        {secureCode ? (
          <Field
            label="CVV"
            spokenLabel="CVV do cartão"
            spoken={`O CVV do cartão é ${secureCode}`}
            isLarge={isVirtual}
          >
            {secureCode}
          </Field>
        ) : null}
      </View>
    </View>
  );
});

interface FieldProps {
  label: string;
  spokenLabel: string;
  /**
   * Falls back to `spokenLabel`. The number field sets it because its spoken label ends in a
   * space.
   */
  labelHint?: string;
  spoken: string;
  /**
   * Falls back to `spoken`, so most fields give the same sentence as label and hint.
   */
  hint?: string;
  isLarge?: boolean;
  children: ReactNode;
}

/**
 * Label and value are separate texts, and each has its own accessibility label and hint. Defaults
 * may refer to earlier parameters, so `spokenLabel` must stay before `labelHint`, and `spoken`
 * before `hint`.
 */
const Field = ({
  label,
  spokenLabel,
  labelHint = spokenLabel,
  spoken,
  hint = spoken,
  isLarge = false,
  children,
}: FieldProps) => (
  <View style={styles.field}>
    <VornaText
      kind="secondary"
      tone="quiet"
      accessibilityLabel={spokenLabel}
      accessibilityHint={labelHint}
    >
      {label}
    </VornaText>
    <VornaText
      accessibilityLabel={spoken}
      accessibilityHint={hint}
      style={[styles.value, isLarge && styles.large]}
    >
      {children}
    </VornaText>
  </View>
);

/**
 * Each field takes an equal share of its row through `flex: 1`. Tabular numerals give all digits
 * the same width.
 */
const styles = StyleSheet.create({
  fields: { gap: space.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  field: { flex: 1, gap: space.xxs },
  value: { fontFamily: font.family.medium, fontVariant: ['tabular-nums'] },
  large: { fontSize: 22, lineHeight: 28 },
});
