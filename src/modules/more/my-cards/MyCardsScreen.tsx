/*
 * Puts the family's pharmacy cards and the wallet's cards on one page, with a second tab for the
 * members' rights if the person may manage them. The family data go to the card lists and also to
 * the hook that changes rights. A change waiting in that hook opens the confirmation dialog, which
 * lies outside the tabs. Until the family's cards exist, a skeleton takes the place of the tab bar
 * and of both contents.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import { Tabs } from '@/components/Tabs';
import { CardMinimalSkeleton } from '@/flows/cards';
import { useBeneficiaryService } from '@/services/beneficiary';
import { usePausedRecording } from '@/services/session-recording';
import { useCardsByAccountHolder } from '@/services/wallet';
import { theme } from '@/theme';
import { FamilyRights } from './FamilyRights';
import { PermissionModal } from './PermissionModal';
import { PharmacyCards } from './PharmacyCards';
import { useAdminChange } from './useAdminChange';
import { useFamilyCards } from './useFamilyCards';
import { WalletCards } from './WalletCards';

/** Lists all cards that the person may see. Some holders can also choose who else may see them. */
export const MyCardsScreen = () => {
  const [{ isBeneficiaryVorna, isPharmacyAuthorized }] = useBeneficiaryService();
  const family = useFamilyCards();
  // Needs the same `family` object that feeds the lists. A second call of `useFamilyCards` would
  // hold its own profiles, and a confirmed change would not reach the cards shown here.
  const adminChange = useAdminChange(family);
  const [tab, select] = useState<Tab>('visualizar');
  const wallet = useCardsByAccountHolder();
  const { getCardsByHolder } = wallet;
  usePausedRecording();

  useEffect(() => {
    // Also runs when the flag turns true after the first render, since it is a dependency.
    if (isBeneficiaryVorna) getCardsByHolder();
  }, [isBeneficiaryVorna, getCardsByHolder]);
  // If the right to manage is lost while the settings are open, the tab bar disappears with it.
  // Without this step the settings would stay on screen with no tab to leave them.
  useEffect(() => {
    if (!family.canManage) select('visualizar');
  }, [family.canManage]);

  return (
    <Page
      header={{
        title: 'Cartões',
        titleAccessibilityHint: 'Tela de cartões Tavelmira Farmácia e Tavelmira Vorna',
      }}
      contentStyle={styles.content}
    >
      {!family.cards && <CardMinimalSkeleton />}
      {family.cards && family.canManage && (
        <View style={styles.tabs}>
          <Tabs tabs={tabs} selected={tab} onSelect={select} />
        </View>
      )}
      {family.cards && tab === 'visualizar' && (
        <>
          {isPharmacyAuthorized && <PharmacyCards cards={family.cards} />}
          {isBeneficiaryVorna && <WalletCards {...wallet} />}
        </>
      )}
      {family.cards && tab === 'configuracoes' && (
        <FamilyRights cards={family.cards} isLoading={family.isLoading} change={adminChange} />
      )}
      <PermissionModal
        visible={Boolean(adminChange.asked)}
        member={adminChange.asked?.member}
        nextAdminValue={adminChange.asked?.admin}
        onCancel={adminChange.cancel}
        onConfirm={adminChange.confirm}
        loading={adminChange.isBusy}
      />
    </Page>
  );
};

type Tab = (typeof tabs)[number]['name'];

/**
 * `as const` keeps the names as literals. `Tab` is derived from them, so a new tab only has to be
 * added here to be a valid selection.
 */
const tabs = [
  { name: 'visualizar', label: 'Visualizar Cartão' },
  { name: 'configuracoes', label: 'Configurações' },
] as const;

const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { gap: space.xl },
  // Removes the page's margin, so that the tabs touch the header and both edges of the screen.
  tabs: { marginTop: -space.lg, marginHorizontal: -space.lg },
});
