/*
 * Maps beneficiary profiles to cards in a scrolling list and reports a press by position. The
 * position in `data` serves three purposes: it is the key, it picks the colour and it identifies
 * the choice to the caller. A sorted or filtered list would therefore report positions that don't
 * match the caller's data.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaBottom } from '@/components/Screen';
import type { BeneficiaryProfile } from '@/services/beneficiary';
import { getColor } from '@/theme';
import { type Account, AccountItem } from './AccountItem';

interface AccountListProps {
  data?: readonly BeneficiaryProfile[];
  /** Called with the position of the pressed card. */
  onPress?: (position: number) => void;
}

/** The list of profiles that the person can choose. */
export const AccountList = memo(function AccountList({ data = [], onPress }: AccountListProps) {
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {data.map((profile, position) => (
        <AccountItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes its order
          key={position}
          account={{ ...toAccount(profile), color: getColor(position) }}
          onPress={() => onPress?.(position)}
        />
      ))}
      <SafeAreaBottom />
    </ScrollView>
  );
});

const styles = StyleSheet.create({ list: { gap: 16 } });

/**
 * Fills the gaps of a profile. `||` also skips an empty short name: with '' and the name 'Ana',
 * the card shows 'Ana'; without a person it shows 'Beneficiário'. Anything but true for `isHolder`
 * counts as false.
 */
function toAccount({ id, isHolder, beneficiary, company }: BeneficiaryProfile): Account {
  const person = beneficiary?.person;
  return {
    id: id ?? undefined,
    name: person?.shortName || person?.name || 'Beneficiário',
    companyName: company?.name ?? '',
    isHolder: isHolder === true,
  };
}
