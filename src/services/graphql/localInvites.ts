import { type ApolloCache, gql, type TypedDocumentNode } from '@apollo/client';
import type { LocalState } from '@apollo/client/local-state';

/** An invitation of a dependent that the user has not sent yet; it stays on the device. */
export type LocalInvite = { id: string; cpf: string; phone: string; email: string };

type Invites = { local__invites: (LocalInvite & { __typename?: 'LocalInvite' })[] };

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
            client.cache.readQuery({ query: GET_STORE })?.local__invites ?? [],
        },
        Mutation: {
          local__setInvites: (_root, { invites }: { invites: LocalInvite[] }, { client }) => {
            const stored = invites.map((invite) => ({
              ...invite,
              __typename: 'LocalInvite' as const,
            }));
            writeStore(client.cache, { local__invites: stored });
            return stored;
          },
        },
      }
    : {};

export const store = (role: string): Partial<Invites> =>
  hasInvites(role) ? { local__invites: [] } : {};

export const writeStore = (cache: ApolloCache, data: Partial<Invites>) =>
  cache.writeQuery({ query: GET_STORE, data });

const GET_STORE: TypedDocumentNode<Invites> = gql`
  query GetStore {
    local__invites @client {
      id
      cpf
      phone
      email
    }
  }
`;
