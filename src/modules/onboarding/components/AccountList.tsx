import { memo } from 'react';
import { View } from 'react-native';
import type { BeneficiaryProfile } from '@/services/beneficiary';
import { theme } from '@/theme';
import { type Account, AccountItem } from './AccountItem';

export interface AccountListProps {
  data?: readonly BeneficiaryProfile[];
  /** Takes the position of the pressed card. */
  onPress?: (position: number) => void;
}

/** The profiles among which a person chooses. */
export const AccountList = memo(function AccountList({ data = [], onPress }: AccountListProps) {
  return (
    <View style={{ gap: theme.v2.space.md }}>
      {data.map((profile, position) => (
        <AccountItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes its order
          key={position}
          account={toAccount(profile)}
          onPress={() => onPress?.(position)}
        />
      ))}
    </View>
  );
});

function toAccount({ id, isHolder, beneficiary, company }: BeneficiaryProfile): Account {
  const person = beneficiary?.person;
  return {
    id: id ?? undefined,
    name: person?.shortName || person?.name || 'Beneficiário',
    companyName: company?.name ?? '',
    isHolder: isHolder === true,
  };
}
