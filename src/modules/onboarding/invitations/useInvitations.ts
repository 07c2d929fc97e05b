import { useApolloClient } from '@apollo/client/react';
import { signOut } from '@/flows/sign-out';
import type { LocalInvite } from '@/records/beneficiary';
import { handleSentInvite, onSentInvitePress } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { refusalText, sendInvitation, updateDependent, withInvited } from '@/services/invitations';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';

/**
 * Sends all invitations at once. After the last answer it calls `onAnswered` with the refused invitations.
 * If there are none, it opens the next screen.
 */
export function useInvitations(onAnswered: (refused: LocalInvite[]) => void) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { addApiError, addSuccess } = useStatus();
  const [{ beneficiary }, { saveBeneficiaryData }] = useBeneficiaryService();
  // The family may be loaded again while the requests have no answer yet.
  const family = useLatest(beneficiary);

  const invite = async (entry: LocalInvite) => {
    let isUpdated = false;
    try {
      const { person } = await updateDependent(client, entry.id, entry);
      isUpdated = true;
      const known = family.current.dependents?.find((one) => Number(one?.id) === Number(entry.id));
      const name = person?.shortName ?? known?.person?.shortName ?? '';
      await sendInvitation(client, name, entry.email);
      return { entry, isUpdated };
    } catch (failure) {
      return { entry, isUpdated, failure };
    }
  };

  const inviteAll = async (invites: readonly LocalInvite[]) => {
    onSentInvitePress({
      message: 'Usuário clicou em enviar os convites.',
      invites: `Convites: ${invites.length}`,
    });
    const answers = await Promise.all(invites.map(invite));
    const refused = answers.filter((answer) => 'failure' in answer);
    // The new data are kept even if the invitation was refused. Otherwise the next try would send the old ones.
    const accepted = answers.filter(({ isUpdated }) => isUpdated).map(({ entry }) => entry);
    const updated = withInvited(family.current, accepted);
    if (!updated) {
      await signOut('welcome', navigation);
      return;
    }
    saveBeneficiaryData(updated);
    onAnswered(refused.map(({ entry }) => entry));
    for (const { failure } of refused) addApiError({ message: refusalText(failure) });
    if (refused.length > 0) return;

    handleSentInvite({
      message: 'Convites devidamente enviado =)',
      redirectTo: 'onboarding/invites-sent',
    });
    if (navigation.isFocused()) navigation.navigate('onboarding/invites-sent');
    else addSuccess({ message: 'Convite devidamente enviado =)' });
  };
  return useExclusive(inviteAll, { lock: 'invitations' });
}
