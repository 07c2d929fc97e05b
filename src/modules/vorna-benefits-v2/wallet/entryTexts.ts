import type { AccountStatement } from '@/records/wallet';
import { formatCurrency } from '@/services/brazil';
import { readDate } from '@/services/dates';
import { allFirstLettersUpperCase } from '@/services/text';

/** The texts of a row of the wallet's statement, also those for screen readers. */
export function entryTexts(
  name: string,
  date: AccountStatement['transactionDate'],
  value: number | null | undefined,
) {
  const time = readDate(date);
  const amount = value == null ? '' : ` no valor de ${formatCurrency(value)}`;
  return {
    title: allFirstLettersUpperCase(name),
    description: time?.format('DD/MM/YYYY - HH:mm'),
    accessibilityLabel: `Compra em ${time?.format('DD/MM') ?? ''}. Na ${name}${amount}.  `,
  };
}
