import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { usersGql } from '@/services/graphql/schemas';
import { ssoMasterClient } from './ssoMasterClient';

const MUTATION_UPDATE_USER = usersGql(`
  mutation UpdateUser($uuid: ID!) {
    updateUser(uuid: $uuid, newFacematch: 1) {
      facematch
    }
  }
`);

/**
 * Records at the service that the user's face was recognised. Gives false if the service refuses. Fails
 * if the service can't be reached.
 */
async function updateUserFacematchAsync({ uuid }: { uuid: string }): Promise<boolean> {
  const { data, error } = await ssoMasterClient.mutate({
    mutation: MUTATION_UPDATE_USER,
    variables: { uuid },
    errorPolicy: 'all',
    context: { needsAllFields: true },
  });
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  return !error && Boolean(data?.updateUser);
}

const actions = { updateUserFacematchAsync };

export const useUpdateUser = () => actions;
