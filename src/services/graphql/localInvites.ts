/*
 * Answers the invitation fields from the client's own cache, so no request is needed. The mutation
 * writes the list under `GET_STORE` and the query reads it from there, until the cache is cleared.
 */
import type { LocalState } from '@apollo/client/local-state';
import type { LocalInvite } from '@/records/beneficiary';
import { GET_STORE, type Invites } from './localStore';

/** The client of the identity gateway has no invitations. */
const hasInvites = (role: string) => role !== 'sso';

export const resolvers = (role: string): LocalState.Resolvers =>
  hasInvites(role)
    ? {
        Query: {
          // `readQuery` gives null when nothing is stored, and the list is then empty.
          local__invites: (_root, _variables, { client }) =>
            (client.cache.readQuery({ query: GET_STORE }) ?? store(role)).local__invites,
        },
        Mutation: {
          local__setInvites: (_root, { invites }: { invites: LocalInvite[] }, { client }) => {
            // The fragments on `LocalInvite` need the type name to match.
            const stored = invites.map((invite) => ({
              ...invite,
              __typename: 'LocalInvite' as const,
            }));
            // Replaces the whole list; earlier invitations are not merged in.
            client.cache.writeQuery({ query: GET_STORE, data: { local__invites: stored } });
            return stored;
          },
        },
      }
    : {};

/** The invitations before any change was stored. */
const store = (role: string): Partial<Invites> => (hasInvites(role) ? { local__invites: [] } : {});
