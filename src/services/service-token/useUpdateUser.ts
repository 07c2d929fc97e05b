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
 * Records that a user's face was matched. It completes with false when the service refuses, and
 * fails when the service cannot be reached.
 */
async function updateUserFacematchAsync({ uuid }: { uuid: string }): Promise<boolean> {
  const { data, error } = await ssoMasterClient.mutate({
    mutation: MUTATION_UPDATE_USER,
    variables: { uuid },
    errorPolicy: 'all',
  });
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  return !error && Boolean(data?.updateUser);
}

const actions = { updateUserFacematchAsync };

export const useUpdateUser = () => actions;
