/*
 * Turns an entry into a row: entryTexts supplies the title, date and spoken label, Money the
 * amount, and `model` and `isLast` go on to EntryRow unchanged.
 */
import { Money } from '@/components/Money';
import type { AccountStatement } from '@/records/wallet';
import type { ExtractModel } from '@/services/benefits';
import { EntryRow } from '../components/EntryRow';
import { entryTexts } from './entryTexts';

export interface ExtractItemProps {
  item: AccountStatement;
  /** The benefit to which the entry belongs. */
  model: ExtractModel;
  isLast: boolean;
}

export const VornaExtractItem = ({ item, ...row }: ExtractItemProps) => {
  const { merchantName, description, transactionDate, transactionValue } = item;
  // A missing value counts as 0, so the spoken label has an amount too.
  const value = transactionValue ?? 0;
  return (
    <EntryRow {...row} {...entryTexts(merchantName ?? description ?? '', transactionDate, value)}>
      <Money amount={value} />
    </EntryRow>
  );
};
