import type { LocalState } from '@apollo/client/local-state';
import type { LocalInvite } from '@/records/beneficiary';
import { GET_STORE, type Invites } from './localStore';

/** The identity gateway's client does without them. */
const hasInvites = (role: string) => role !== 'sso';

export const resolvers = (role: string): LocalState.Resolvers =>
  hasInvites(role)
    ? {
        Query: {
          local__invites: (_root, _variables, { client }) =>
            (client.cache.readQuery({ query: GET_STORE }) ?? store(role)).local__invites,
        },
        Mutation: {
          local__setInvites: (_root, { invites }: { invites: LocalInvite[] }, { client }) => {
            const stored = invites.map((invite) => ({
              ...invite,
              __typename: 'LocalInvite' as const,
            }));
            client.cache.writeQuery({ query: GET_STORE, data: { local__invites: stored } });
            return stored;
          },
        },
      }
    : {};

/** What a client begins with; nothing of it is written before it changes. */
const store = (role: string): Partial<Invites> => (hasInvites(role) ? { local__invites: [] } : {});
