/*
 * Lists the settings of the profile tab. The rows from the profile configuration are first
 * filtered by what the person has, and a press on one navigates to its target. Two further rows
 * are added by hand because they call back to the parent instead: the switch that locks the
 * wallet's card, and the deletion of the account.
 */
import Lock from 'lucide-react-native/icons/lock';
import { Fragment } from 'react';
import { View } from 'react-native';
import { Hr } from '@/components/Hr';
import { TheSwitch } from '@/components/TheSwitch';
import { profileConfig, type SettingRow, targetOf } from '@/modules/profile';
import { IsAllowedToUseRefund, useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { icons } from './icons';
import { SettingLine } from './SettingLine';

const color = theme.palette.primary.main;

interface SettingsListProps {
  handleDeleteAccount: () => void;
  /**
   * Receives the present status, not the wanted one. A usable card has `statusCard` true and an
   * unchecked switch, and moving the switch passes true. The switch follows `statusCard`, so it
   * depends on the parent to change it.
   */
  handleChangeStatusCard: (statusCard: boolean) => void;
  /** Whether the wallet's card can be used, or null if that is not known. */
  statusCard: boolean | null;
  /** Whether the company offers the wallet. */
  showVornaBenefits: boolean;
}

/** The settings that the person has. */
export const SettingsList = ({
  handleDeleteAccount,
  handleChangeStatusCard,
  statusCard,
  showVornaBenefits,
}: SettingsListProps) => {
  const [{ beneficiary }] = useBeneficiaryService();
  const { navigate } = useNavigation();
  // Has to stay above the early return, like the hooks before it, so that the calls are the same
  // in every render.
  const hasRefund = IsAllowedToUseRefund();
  const { dependents } = beneficiary;
  // Without the list of dependents nothing is drawn, not even the deletion row. An empty list is
  // truthy and passes: the settings appear, and "Dependentes" is left out.
  if (!dependents) return null;

  const rows = filterSettings(profileConfig.settings, {
    hasDependents: dependents.length > 0,
    hasRefund,
    hasWallet: showVornaBenefits,
  });
  return (
    <View>
      <Hr />
      {rows.map((row) => {
        // The configuration only names its icon, and the component is looked up here.
        const Icon = icons[row.iconName];
        return (
          <Fragment key={row.label}>
            <SettingLine
              icon={<Icon size={24} color={color} />}
              label={row.label}
              description={row.description}
              onPress={() => navigate(...targetOf(row))}
            />
            <Hr />
          </Fragment>
        );
      })}
      {showVornaBenefits && statusCard !== null && (
        <SettingLine
          icon={<Lock width={28} height={22} color={color} />}
          label="Bloquear Cartão"
          description="Bloqueie e desbloqueie seu cartão quando quiser"
          control={
            <TheSwitch
              label=" "
              accessibilityLabel="Bloquear Cartão"
              color="primary"
              input={{ checked: !statusCard }}
              onChange={() => handleChangeStatusCard(statusCard)}
            />
          }
        />
      )}
      <SettingLine
        icon={<icons.CardAccountDetailOutlineIcon size={24} color={color} />}
        label="Excluir conta"
        description="Exclua os dados da conta"
        onPress={handleDeleteAccount}
      />
      <Hr />
    </View>
  );
};

/**
 * Each right governs its own rows. None of them affects the others.
 */
type Rights = { hasDependents: boolean; hasRefund: boolean; hasWallet: boolean };

/** Removes the rows of features that the person doesn't have. */
export const filterSettings = (
  rows: readonly SettingRow[],
  { hasDependents, hasRefund, hasWallet }: Rights,
) =>
  rows.filter(({ label, redirect }) => {
    // These two rows are recognised by their visible label, so a changed text in the configuration
    // has to be changed here, too.
    if (label === 'Dependentes') return hasDependents;
    if (label === 'Reembolso') return hasRefund;
    // The wallet's rows are recognised by their screen, so their labels can change freely.
    if (redirect === 'profile/change-password-card' || redirect === 'cards/virtual-card')
      return hasWallet;
    // Reached by rows that need no right. They all stay, except the one for all transactions,
    // which is removed for everybody.
    return redirect !== 'profile/all-transactions';
  });
