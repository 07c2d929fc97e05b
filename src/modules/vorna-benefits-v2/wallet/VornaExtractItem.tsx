import { ListRow } from '@/components/ListRow';
import { Money } from '@/components/Money';
import type { AccountStatement } from '@/records/wallet';
import { entryTexts } from './entryTexts';

type Props = { item: AccountStatement; isLast: boolean };

export const VornaExtractItem = ({ item, isLast }: Props) => {
  const { merchantName, description, transactionDate, transactionValue } = item;
  const value = transactionValue ?? 0;
  return (
    <ListRow
      {...entryTexts(merchantName ?? description ?? '', transactionDate, value)}
      end={<Money amount={value} />}
      hasDivider={!isLast}
    />
  );
};
