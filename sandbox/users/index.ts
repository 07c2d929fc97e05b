/*
 * Answers GraphQL requests at `/users/graphql` that list the people who have an account or change
 * one of those accounts. Both fields work directly on the sandbox's shared world, so a change
 * shows in the next listing and lasts until the world is reset. Both pass their results through
 * `user`, which leaves out the password.
 */
import type { Account } from '../data/people';
import { type Fields, GatewayError, gateway } from '../graphql';
import type { Route } from '../router';
import { accountOf, authorize, type Registered } from '../services/accounts';

interface UserUpdate {
  uuid: string;
  newFacematch?: number | null;
  newStatus?: string | null;
  newPassword?: string | null;
}

const fields: Fields = {
  users(
    {
      filter,
      page,
      limit,
    }: { filter?: Partial<Record<string, string | null>> | null; page?: number; limit?: number },
    { world },
  ) {
    // Every given filter field must match, and null or undefined matches everyone. An unknown
    // field name is compared as the text "undefined".
    const found = world.people
      .filter((person): person is Registered => person.account !== undefined)
      .map(user)
      .filter((one) =>
        Object.entries(filter ?? {}).every(
          // Capital letters make no difference in an e-mail address. The other fields have none.
          ([name, wanted]) =>
            wanted == null ||
            String(one[name as keyof typeof one]).toLowerCase() === wanted.toLowerCase(),
        ),
      );
    // Pages count from 0: page 2 with limit 20 gives entries 40 to 59. Without a limit, page 0
    // holds everyone and later pages are empty.
    const start = (page ?? 0) * (limit ?? found.length);
    return { total: found.length, data: found.slice(start, start + (limit ?? found.length)) };
  },

  updateUser({ uuid, newFacematch, newStatus, newPassword }: UserUpdate, { world }) {
    const person = accountOf(world, { uuid });
    if (!person) throw new GatewayError('User not found', { statusCode: 404 });
    const { account } = person;
    // Null and undefined leave a value as it is, but 0 is stored.
    if (newFacematch != null) account.facematch = newFacematch;
    if (newPassword != null) account.password = newPassword;
    if (newStatus != null) {
      if (!isStatus(newStatus)) throw new GatewayError('Unknown status', { statusCode: 400 });
      account.status = newStatus;
      account.failedAttempts = 0;
    }
    return user(person);
  },
};

export const usersRoutes: Route[] = [
  gateway({
    path: '/users/graphql',
    schema: 'users',
    fields,
    authenticate: (request) => authorize(request, 'service'),
  }),
];

const user = ({ account, email, cpf, name }: Registered) => ({
  uuid: account.uuid,
  email,
  identity: cpf,
  name,
  status: account.status,
  facematch: account.facematch,
});

const isStatus = (text: string): text is Account['status'] =>
  ['ACTIVE', 'UNCONFIRMED', 'BLOCKED'].includes(text);
