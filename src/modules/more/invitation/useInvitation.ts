/*
 * Sends an invitation in two steps: it updates the dependent's data, then sends the invitation
 * with the name and e-mail from that answer. The family's shared data is saved between the two, so
 * it stays up to date even if the second request fails.
 */
import { useApolloClient } from '@apollo/client/react';
import type { FamilyMember } from '@/records/beneficiary';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import {
  type InvitedData,
  refusalText,
  sendInvitation,
  updateDependent,
  withInvited,
} from '@/services/invitations';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';

/** Updates the dependent's data and sends the invitation. After a failure the user can try again. */
export function useInvitation({ id, person: known }: FamilyMember, onInvited: () => void) {
  const client = useApolloClient();
  const [{ beneficiary }, { saveBeneficiaryData }] = useBeneficiaryService();
  // The family's data may be loaded again during the requests.
  const family = useLatest(beneficiary);
  const { addApiError } = useStatus();

  return useExclusive(async (typed: InvitedData) => {
    try {
      const { person } = await updateDependent(client, String(id), typed);
      // Read from the ref only after the request, so that data loaded meanwhile isn't replaced by
      // an older copy.
      const updated = withInvited(family.current, [{ id: String(id), ...typed }]);
      if (updated) saveBeneficiaryData(updated);
      await sendInvitation(
        client,
        person?.shortName ?? known?.shortName ?? '',
        person?.emails?.[0]?.email ?? typed.email,
      );
    } catch (failure) {
      addApiError({ message: refusalText(failure), isVorna: true });
      return;
    }
    // Outside the `try`, so an error in the callback isn't reported as a refused invitation.
    onInvited();
  });
}
