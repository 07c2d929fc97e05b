/*
 * Shows a bottom sheet with the signed-in person first and the dependents below, and hands the
 * pressed one to `onSelect`. Both kinds are drawn by `BoxUser`, but only dependents must first be
 * converted from a family member to a `SelectedUser`. The parent controls how long the sheet lives
 * by mounting and unmounting it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { useAccessibilityFocus } from '@/components/Header';
import { VornaText } from '@/components/VornaText';
import type { FamilyMember } from '@/records/beneficiary';
import type { SelectedUser } from '@/records/prescription';
import { selectedUser } from '@/services/beneficiary';
import { theme } from '@/theme';
import { BoxUser } from './BoxUser';

const { space, border } = theme.v2;

/**
 * The signed-in person reaches `onSelect` as the same object that came in. For a dependent, `cpf`
 * is set after the converted fields are spread, so the person's identity wins, and a missing one
 * becomes `undefined`.
 */
type SelectUserProps = {
  /** Whether the sheet is open at first. Later changes are ignored. */
  show?: boolean;
  /** The signed-in person. */
  user?: SelectedUser;
  /** The family members with an active card. */
  dependents?: readonly FamilyMember[];
  /**
   * Replaces the default texts as a whole, so all three must be given.
   */
  labels?: { readonly title: string; readonly holder: string; readonly dependents: string };
  onSelect: (user: SelectedUser) => void;
  /** Called if the sheet is closed without a choice. */
  onClose: () => void;
};

/** Asks for which family member the app should do something. Unmount it to hide it. */
export function SelectUser({
  show = false,
  user = NOBODY,
  dependents = [],
  labels = LABELS,
  onSelect,
  onClose,
}: SelectUserProps) {
  // There is no setter, so a choice doesn't change this state. The parent has to unmount the
  // component in `onSelect`.
  const [isShown] = useState(show);
  // The ref marks the title, and the function goes to the sheet as `focus`. Both must come from
  // the same call to belong together.
  const [title, focusTitle] = useAccessibilityFocus();

  return (
    <BottomSheet
      focus={focusTitle}
      show={isShown}
      showCloseHeader
      customBorderTopRadius={border.radius.xxl}
      onClose={onClose}
    >
      <View style={styles.content}>
        <VornaText ref={title} kind="title">
          {labels.title}
        </VornaText>
        <View>
          <VornaText kind="secondary" tone="quiet">
            {labels.holder}
          </VornaText>
          <BoxUser user={{ name: user.name, type: 'Titular' }} onSelect={() => onSelect(user)} />
        </View>
        {dependents.length > 0 && (
          <View>
            <VornaText kind="secondary" tone="quiet">
              {labels.dependents}
            </VornaText>
            {dependents.map((dependent) => (
              <BoxUser
                key={dependent.id}
                user={{ name: dependent.person?.name ?? '', type: 'Dependente' }}
                color="secondary"
                onSelect={() =>
                  onSelect({
                    ...selectedUser(dependent),
                    cpf: dependent.person?.identity ?? undefined,
                  })
                }
              />
            ))}
          </View>
        )}
      </View>
    </BottomSheet>
  );
}

/**
 * Stands in if `user` is left out. The holder's row is drawn even then, and pressing it passes
 * this object on.
 */
const NOBODY: SelectedUser = { name: '', id: '', cardNumber: '' };
const LABELS = { title: 'Selecione o usuário', holder: 'Você', dependents: 'Dependentes' };

const styles = StyleSheet.create({
  content: { gap: space.md, paddingHorizontal: space.lg },
});
