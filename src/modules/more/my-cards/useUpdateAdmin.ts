/*
 * Fetches a token and then sends it as the bearer header of the mutation that sets a profile's
 * admin flag. An error in either step reaches the caller, which changes its own data only after a
 * normal return.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { MUTATION_UPDATE_PROFILE_ADMIN } from '@/services/beneficiary';
import { createSsoToken } from '@/services/service-token';
import { withTimeout } from '@/services/timing';

/**
 * Applies to each of the two steps separately, so together they may take up to 16000.
 */
const LIMIT = 8000;

/**
 * Gives a member the right to see the family's cards, or takes it away. Throws unless the server
 * confirms the change.
 */
export function useUpdateAdmin() {
  const client = useApolloClient();

  return useCallback(
    async (profileId: string, admin: boolean): Promise<void> => {
      const answer = await withTimeout(createSsoToken(), LIMIT, 'createSsoToken');
      const token = answer.data.access_token;
      if (!token) throw new Error('Token master ausente');

      const change = client.mutate({
        mutation: MUTATION_UPDATE_PROFILE_ADMIN,
        variables: { profileId, admin },
        context: { headers: { Authorization: `Bearer ${token}` } },
      });
      const { data } = await withTimeout(change, LIMIT, 'updateProfileAdmin');
      // Missing data fails here too, as only an exact `true` passes.
      if (data?.Beneficiary_updateProfileAdmin !== true) {
        throw new Error('Mutation updateProfileAdmin retornou false');
      }
    },
    [client],
  );
}
