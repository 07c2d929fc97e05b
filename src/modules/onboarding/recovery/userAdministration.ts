import { usersGql } from '@/services/graphql/schemas';
import { ssoMasterClient } from '@/services/service-token';

// What the app does with an account in its own name, as nobody is signed in. Each fails when the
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

// A status, a block or a profile may have changed since the last question.
const fetchPolicy = 'no-cache';

/** The CPF of the account with this e-mail address. */
export async function findCpf(email: string): Promise<string | undefined> {
  const { data } = await ssoMasterClient.query({
    query: QUERY_USERS,
    variables: { email },
    fetchPolicy,
  });
  return data?.users?.data?.[0]?.identity ?? undefined;
}

/** The id of the account with this CPF (eleven digits); absent when there is none. */
export async function getUserId(identity: string): Promise<string | undefined> {
  const { data } = await ssoMasterClient.query({
    query: QUERY_USER,
    variables: { identity },
    fetchPolicy,
  });
  return data?.users?.data?.[0]?.uuid ?? undefined;
}

/** Gives the account's status afterwards; "ACTIVE" means done. */
export async function unlockPassword(uuid: string): Promise<string | null | undefined> {
  const { data } = await ssoMasterClient.mutate({
    mutation: MUTATION_UNLOCK,
    variables: { uuid },
  });
  return data?.updateUser?.status;
}

/** The same for a new password. */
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
