import { useApolloClient } from '@apollo/client/react';
import { signOut } from '@/flows/sign-out';
import type { LocalInvite } from '@/records/beneficiary';
import { handleSentInvite, onSentInvitePress } from '@/services/analytics';
import { type Beneficiary, useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { refusalText, sendInvitation, updateDependent } from '@/services/invitations';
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
  const { addApiError, addSuccess, removeErrors } = useStatus();
  const [{ beneficiary }, { saveBeneficiaryData }] = useBeneficiaryService();
  // The family may be loaded again while the requests have no answer yet.
  const family = useLatest(beneficiary);

  const invite = async (entry: LocalInvite) => {
    try {
      const { person } = await updateDependent(client, entry.id, entry);
      await sendInvitation(client, person?.shortName ?? '', entry.email);
      return { entry };
    } catch (failure) {
      return { entry, failure };
    }
  };

  return useExclusive(async (invites: readonly LocalInvite[]) => {
    removeErrors();
    onSentInvitePress({
      message: 'Usuário clicou em enviar os convites.',
      invites: `Convites: ${invites.length}`,
    });
    const answers = await Promise.all(invites.map(invite));
    const refused = answers.filter((answer) => 'failure' in answer);
    const sent = answers.filter((answer) => !('failure' in answer)).map(({ entry }) => entry);

    const updated = withInvited(family.current, sent);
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
  });
}

/** The family with the typed data of the invited dependents. Undefined if one of them isn't in it. */
export function withInvited(
  family: Beneficiary,
  invited: readonly LocalInvite[],
): Beneficiary | undefined {
  const dependents = family.dependents ?? [];
  const isKnown = ({ id }: LocalInvite) =>
    dependents.some((dependent) => Number(dependent?.id) === Number(id));
  if (!invited.every(isKnown)) return undefined;

  return {
    ...family,
    dependents: dependents.map((dependent) => {
      const invite = invited.find(({ id }) => Number(id) === Number(dependent?.id));
      if (!dependent || !invite) return dependent;
      const { cpf, phone, email } = invite;
      return {
        ...dependent,
        person: { ...dependent.person, identity: cpf, emails: [{ email }], phones: [{ phone }] },
      };
    }),
  };
}
