/*
 * Shows one member as a name with a coloured marker, followed by either the purchases and their
 * total or `UserEmptyState`. The total is drawn only when there is at least one purchase. Opening
 * a row calls the `onOpen` of the parent, which is not told here which member it was.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { TotalBalanceMember } from '@/flows/statement';
import type { MemberExtract } from '@/services/statement';
import { type getColor, theme } from '@/theme';
import { ExtractItem } from './ExtractItem';
import { UserEmptyState } from './UserEmptyState';

interface UserExtractProps {
  member: MemberExtract;
  /**
   * Names an entry of the palette, whose `dark` shade paints the marker. Without it the marker
   * uses `primary`.
   */
  color?: ReturnType<typeof getColor>;
  isCycleClosed: boolean;
  onOpen: () => void;
}

/** The purchases of a family member in a cycle, and their total. */
export const UserExtract = ({
  member: { name, data, total },
  color = 'primary',
  isCycleClosed,
  onOpen,
}: UserExtractProps) => (
  <View style={styles.member}>
    <View style={styles.name}>
      <View style={[styles.marker, { backgroundColor: theme.palette[color].dark }]} />
      <TheText variant="h4">{name}</TheText>
    </View>
    {data.length === 0 ? (
      <UserEmptyState />
    ) : (
      <>
        {data.map((entry, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: codes may repeat, and the rows have no state
          <ExtractItem key={position} entry={entry} onOpen={onOpen} />
        ))}
        <TotalBalanceMember {...total} economy={total.paidCompany} isCycleClosed={isCycleClosed} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  member: { gap: 8 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  marker: { width: 7, height: 18 },
});
