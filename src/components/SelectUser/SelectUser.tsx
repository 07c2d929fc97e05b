import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { useAccessibilityFocus } from '@/components/Header';
import { VornaText } from '@/components/VornaText';
import type { FamilyMember } from '@/records/beneficiary';
import type { SelectedUser } from '@/records/prescription';
import { useFocusEffect } from '@/services/navigation';
import { theme } from '@/theme';
import { BoxUser } from './BoxUser';

const { palette, space, border } = theme.v2;

export type SelectUserProps = {
  /** The signed-in person. */
  user: SelectedUser;
  /** Those of the family who have an active card. */
  dependents?: readonly FamilyMember[];
  onSelect: (user: SelectedUser) => void;
  /** The sheet was closed without a choice. */
  onClose: () => void;
};

/** Asks for whom something is done. It is there while it is shown: its owner takes it away. */
export function SelectUser({ user, dependents = [], onSelect, onClose }: SelectUserProps) {
  const [title, focusTitle] = useAccessibilityFocus();
  useFocusEffect(useCallback(() => focusTitle(), [focusTitle]));

  return (
    <BottomSheet show showCloseHeader customBorderTopRadius={border.radius.xxl} onClose={onClose}>
      <View style={styles.content}>
        <VornaText ref={title} kind="title">
          Selecione o usuário
        </VornaText>
        <View>
          <VornaText kind="secondary" tone="quiet">
            Você
          </VornaText>
          <BoxUser
            user={{ name: user.name, type: 'Titular' }}
            color={palette.primaryVorna.key}
            onSelect={() => onSelect(user)}
          />
        </View>
        {dependents.length > 0 && (
          <View>
            <VornaText kind="secondary" tone="quiet">
              Dependentes
            </VornaText>
            {dependents.map((dependent) => (
              <BoxUser
                key={dependent.id}
                user={{ name: dependent.person?.name ?? '', type: 'Dependente' }}
                color={palette.secondaryBrand[800]}
                onSelect={() => onSelect(selected(dependent))}
              />
            ))}
          </View>
        )}
      </View>
    </BottomSheet>
  );
}

const selected = ({ profile, person, activeCard }: FamilyMember): SelectedUser => ({
  id: profile?.id ?? '',
  name: person?.name ?? '',
  cardNumber: activeCard?.number ?? '',
  cpf: person?.identity ?? undefined,
});

const styles = StyleSheet.create({
  content: { gap: space.md, paddingHorizontal: space.lg },
});
