import { gql, type TypedDocumentNode } from '@apollo/client';

/** An invitation of a dependent that the user has not sent yet; it stays on the device. */
export type LocalInvite = { id: string; cpf: string; phone: string; email: string };

export type Invites = { local__invites: (LocalInvite & { __typename?: 'LocalInvite' })[] };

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
