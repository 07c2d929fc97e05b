/*
 * Draws one row per dependent and hands the whole dependent back to the caller when its row is
 * pressed. A row is marked when one of the selected invites has the same id, so the list keeps no
 * state of its own.
 */
import { StyleSheet, View } from 'react-native';
import type { FamilyMember, LocalInvite } from '@/records/beneficiary';
import { allFirstLettersUpperCase } from '@/services/text';
import { InviteListItem } from './InviteListItem';

interface InviteListProps {
  data?: readonly FamilyMember[];
  selectedInvites?: readonly LocalInvite[];
  onSelect: (dependent: FamilyMember) => void;
}

/** The dependents who can be invited. A mark shows whose data are complete. */
export const InviteList = ({ data = [], selectedInvites = [], onSelect }: InviteListProps) => (
  <View style={styles.list}>
    {data.map((dependent) => (
      <InviteListItem
        key={dependent.id}
        title={allFirstLettersUpperCase(dependent.person?.shortName) ?? ''}
        selected={selectedInvites.some(({ id }) => id === dependent.id)}
        onSelect={() => onSelect(dependent)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: 8 } });
