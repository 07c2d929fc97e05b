import { BenefitIcon } from '@/components/BenefitIcon';
import { ListRow } from '@/components/ListRow';
import { Money } from '@/components/Money';
import type { AccountStatement, BalanceItem, ExtractModel } from '@/records/wallet';
import { readDate } from '@/services/dates';

type Props = {
  item: AccountStatement;
  /** The one that it belongs to, if that is known. */
  balance?: BalanceItem;
  isLastItem?: boolean;
  onPress: () => void;
};

export const BenefitTransactionItem = ({ item, balance, isLastItem = false, onPress }: Props) => (
  <ListRow
    icon={
      <BenefitIcon
        size="small"
        model={models[Number(item.benefitType)] ?? balance?.model ?? 'DEFAULT'}
      />
    }
    title={item.merchantName || item.description || ''}
    titleLines={1}
    description={readDate(item.transactionDate ?? item.incentiveDate)?.format('DD/MM')}
    end={<Money amount={item.transactionValue ?? item.incentiveValue ?? 0} />}
    hasDivider={!isLastItem}
    accessibilityHint="clique duas vezes para acessar o extrato"
    onPress={onPress}
  />
);

/** By the numbers that the wallet's statement knows the benefits by; not all of them have one. */
const models: { readonly [code: number]: ExtractModel | undefined } = {
  3: 'FUEL',
  4: 'AWARD',
  5: 'HOME_OFFICE',
  6: 'FOOD_MEAL',
  7: 'INCENTIVE',
  8: 'CORPORATIVE',
  9: 'CHRISTMAS',
  10: 'EDUCATION',
  11: 'FREE_BALANCE',
};
