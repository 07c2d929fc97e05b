import type { LocalState } from '@apollo/client/local-state';
import { GET_STORE, type Invites, type LocalInvite } from './localStore';

/** The identity gateway's client does without them. */
const hasInvites = (role: string) => role !== 'sso';

/** What is kept on the device for a client of the given role, as GraphQL types. */
export const typeDefs = (role: string): string =>
  hasInvites(role)
    ? `
  type LocalInvite {
    id: ID!
    cpf: String!
    phone: String!
    email: String!
  }
  extend type Query {
    local__invites: [LocalInvite!]!
  }
  extend type Mutation {
    local__setInvites(invites: [LocalInvite!]!): [LocalInvite!]!
  }
`
    : '';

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
export const store = (role: string): Partial<Invites> =>
  hasInvites(role) ? { local__invites: [] } : {};
