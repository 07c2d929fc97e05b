import { StyleSheet, View } from 'react-native';
import { ListRow } from '@/components/ListRow';
import { Toggle } from '@/components/Toggle';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import type { MemberCard } from './familyProfiles';
import { SuccessToast } from './SuccessToast';
import type { useAdminChange } from './useAdminChange';

const { space } = theme.v2;

interface FamilyRightsProps {
  cards: readonly MemberCard[];
  /** Disables the switches while the profiles are being loaded: the answer would undo a change. */
  isLoading: boolean;
  change: ReturnType<typeof useAdminChange>;
}

/** Lets a holder choose who else may see the numbers of the family's cards. */
export const FamilyRights = ({ cards, isLoading, change }: FamilyRightsProps) => (
  <View style={styles.section}>
    <SuccessToast
      // Each change is told for its full time, also if the last message is still shown.
      key={change.done?.change}
      visible={Boolean(change.done)}
      userName={change.done?.userName ?? ''}
      isAdminEnabled={change.done?.isAdminEnabled ?? false}
      onClose={change.dismissDone}
    />
    <VornaText kind="title">Quem pode gerenciar os cartões?</VornaText>
    <VornaText tone="quiet">
      Dependentes marcados como "Admin" poderão ver os números dos cartões de todo o grupo familiar.
    </VornaText>
    <View>
      {cards.map((card, position) => (
        <ListRow
          key={card.id ?? position}
          title={card.cardName ?? ''}
          description={card.isHolder ? 'Titular' : 'Dependente'}
          hasDivider={position < cards.length - 1}
          control={
            <View style={styles.control}>
              <VornaText kind="caption" tone="quiet">
                Admin
              </VornaText>
              <Toggle
                accessibilityLabel={['Admin', card.cardName || card.name]
                  .filter(Boolean)
                  .join(', ')}
                value={card.isHolder || card.admin === true}
                disabled={card.isHolder || isLoading || change.isBusy || Boolean(change.asked)}
                onValueChange={(admin) => change.ask(card, admin)}
                isFixed={card.isHolder}
              />
            </View>
          }
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: space.md },
  control: { alignItems: 'center', gap: space.xxs },
});
