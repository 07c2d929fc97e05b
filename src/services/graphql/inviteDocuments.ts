import { gql, type TypedDocumentNode } from '@apollo/client';
import type { LocalInvite } from '@/records/beneficiary';

type StoredInvite = LocalInvite & { __typename: 'LocalInvite' };

const INVITE_FRAGMENT: TypedDocumentNode<StoredInvite> = gql`
  fragment inviteFragment on LocalInvite {
    id
    cpf
    phone
    email
  }
`;

/** No screen uses this yet. The invitations that are stored on the phone. No request is sent. */
export const QUERY_INVITES: TypedDocumentNode<{ local__invites: StoredInvite[] }> = gql`
  query Local__Invites {
    local__invites @client {
      ...inviteFragment
    }
  }
  ${INVITE_FRAGMENT}
`;

/** No screen uses this yet. */
export const MUTATION_SET_INVITES: TypedDocumentNode<
  { local__setInvites: StoredInvite[] },
  { invites: LocalInvite[] }
> = gql`
  mutation Local__SetInvites($invites: [LocalInvite!]!) {
    local__setInvites(invites: $invites) @client {
      ...inviteFragment
    }
  }
  ${INVITE_FRAGMENT}
`;
