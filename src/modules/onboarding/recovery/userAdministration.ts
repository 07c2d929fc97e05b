import { usersGql } from '@/services/graphql/schemas';
import { ssoMasterClient } from '@/services/service-token';

// Requests about an account while nobody is signed in. They use the app's own token, and fail if the
// service can't be reached.

const QUERY_USERS = usersGql(`
  query users($email: String!) {
    users(page: 0, limit: 1, filter: { email: $email }) {
      total
      data {
        uuid
        status
        name
        identity
        email
        facematch
      }
    }
  }
`);

const QUERY_USER = usersGql(`
  query user($identity: String!) {
    users(page: 0, limit: 1, filter: { identity: $identity }) {
      data {
        uuid
      }
    }
  }
`);

const MUTATION_UNLOCK = usersGql(`
  mutation updateUser($uuid: ID!) {
    updateUser(uuid: $uuid, newStatus: ACTIVE) {
      status
    }
  }
`);

const MUTATION_NEW_PASSWORD = usersGql(`
  mutation updateUserPassword($uuid: ID!, $newPassword: String!) {
    updateUser(uuid: $uuid, newPassword: $newPassword) {
      status
    }
  }
`);

// The account may have changed since the last request.
const fetchPolicy = 'no-cache';

/** The account with this e-mail address, if there is one. */
export async function findAccount(email: string) {
  const { data } = await ssoMasterClient.query({
    query: QUERY_USERS,
    variables: { email },
    fetchPolicy,
  });
  return data?.users?.data?.[0] ?? undefined;
}

/** The id of the account with this CPF (eleven digits). Undefined if there is no such account. */
export async function getUserId(identity: string): Promise<string | undefined> {
  const { data } = await ssoMasterClient.query({
    query: QUERY_USER,
    variables: { identity },
    fetchPolicy,
  });
  return data?.users?.data?.[0]?.uuid ?? undefined;
}

/** Unblocks an account, and gives its new status. "ACTIVE" means that it is unblocked. */
export async function unlockPassword(uuid: string): Promise<string | null | undefined> {
  const { data } = await ssoMasterClient.mutate({
    mutation: MUTATION_UNLOCK,
    variables: { uuid },
  });
  return data?.updateUser?.status;
}

/** Sets a new password, and gives the account's status. "ACTIVE" means that the password is set. */
export async function newPassword(
  uuid: string,
  password: string,
): Promise<string | null | undefined> {
  const { data } = await ssoMasterClient.mutate({
    mutation: MUTATION_NEW_PASSWORD,
    variables: { uuid, newPassword: password },
  });
  return data?.updateUser?.status;
}
