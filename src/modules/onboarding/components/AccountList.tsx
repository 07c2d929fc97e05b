import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { BeneficiaryProfile } from '@/services/beneficiary';
import { getColor } from '@/theme';
import { type Account, AccountItem } from './AccountItem';

export interface AccountListProps {
  data?: readonly BeneficiaryProfile[];
  /** Takes the position of the pressed card. */
  onPress?: (position: number) => void;
}

/** The profiles among which a person chooses. */
export const AccountList = memo(function AccountList({ data = [], onPress }: AccountListProps) {
  return (
    <FlatList
      data={data.map(toAccount)}
      keyExtractor={(_, position) => String(position)}
      renderItem={({ item, index }) => (
        <AccountItem account={item} onPress={() => onPress?.(index)} />
      )}
      ItemSeparatorComponent={Separator}
      scrollEnabled={data.length > 3}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
});

function toAccount(profile: BeneficiaryProfile, position: number): Account {
  const { id, isHolder, beneficiary, company } = profile;
  const person = beneficiary?.person;
  return {
    id: id ?? undefined,
    name: person?.shortName || person?.name || 'Beneficiário',
    companyName: company?.name ?? '',
    isHolder: isHolder === true,
    color: getColor(position),
  };
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  list: { width: '100%' },
  content: { paddingBottom: 16 },
  separator: { paddingVertical: 8 },
});
