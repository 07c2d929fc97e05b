import { gql, type TypedDocumentNode } from '@apollo/client';
import type { LocalInvite } from '@/records/beneficiary';

export type Invites = { local__invites: (LocalInvite & { __typename?: 'LocalInvite' })[] };

/** No screen uses this yet. The GraphQL types of the data that a client keeps on the phone. */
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

/** Here, and not in a file that the first screen loads, because parsing it takes time. */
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
