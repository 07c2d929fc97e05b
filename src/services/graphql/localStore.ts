import { gql, type TypedDocumentNode } from '@apollo/client';
import type { LocalInvite } from '@/records/beneficiary';

export type Invites = { local__invites: (LocalInvite & { __typename?: 'LocalInvite' })[] };

/** What is kept on the device for a client of the given role, as GraphQL types. */
export const typeDefs = (role: string): string =>
  role === 'sso'
    ? ''
    : `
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
`;

/** In a file of its own: it is parsed when it is first used, not with the first screen. */
export const GET_STORE: TypedDocumentNode<Invites> = gql`
  query GetStore {
    local__invites @client {
      id
      cpf
      phone
      email
    }
  }
`;
