/*
 * Turns the members into a list of cards, each wrapping a `UserExtract`, or into one empty state.
 * With two or more members nobody is left out: one without purchases keeps a card, and
 * `UserExtract` fills it with its own message.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EmptyState } from '@/flows/statement';
import type { MemberExtract } from '@/services/statement';
import { getColor, theme } from '@/theme';
import { UserExtract } from './UserExtract';

interface FamilyPurchasesProps {
  members: readonly MemberExtract[];
  isCycleClosed: boolean;
  /** Called when the user opens a purchase. */
  onOpen: () => void;
}

/** A card for each family member. A single member without purchases gets only a sentence. */
export const FamilyPurchases = ({ members, isCycleClosed, onOpen }: FamilyPurchasesProps) => {
  const { height } = useWindowDimensions();
  // An empty list leaves `only` undefined and `others` empty, so it takes the same branch as a
  // lone member without purchases.
  const [only, ...others] = members;
  if (others.length === 0 && !only?.data.length) {
    return (
      <View style={{ height: height / 2 }}>
        <EmptyState />
      </View>
    );
  }
  // The position picks the colour, so a member's colour follows the order of the list.
  return members.map((member, position) => (
    <View key={member.cardNumber ?? position} style={styles.card}>
      <UserExtract
        member={member}
        color={getColor(position)}
        isCycleClosed={isCycleClosed}
        onOpen={onOpen}
      />
    </View>
  ));
};

const styles = StyleSheet.create({
  card: {
    padding: 16,
    backgroundColor: theme.palette.background.paper,
    boxShadow: '0px 1px 4px rgba(8, 46, 72, 0.16)',
  },
});
