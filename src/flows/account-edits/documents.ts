import { gql, type TypedDocumentNode } from '@apollo/client';
import type { LocalInvite } from '@/services/graphql/localStore';
import { identityGql } from '@/services/graphql/schemas';

export const MUTATION_CHANGE_NO_ACCESS_EMAIL = identityGql(`
  mutation changeUnconfirmedEmail($newEmail: String!, $oldEmail: String!, $password: String!) {
    changeUnconfirmedEmail(newEmail: $newEmail, oldEmail: $oldEmail, password: $password) {
      email
      pendingEmail
    }
  }
`);

export const QUERY_PROFILE = identityGql(`
  query {
    profile {
      id
      email
      name
      mobileNumber
    }
  }
`);

type StoredInvite = LocalInvite & { __typename: 'LocalInvite' };

const INVITE_FRAGMENT: TypedDocumentNode<StoredInvite> = gql`
  fragment inviteFragment on LocalInvite {
    id
    cpf
    phone
    email
  }
`;

/** The invitations that wait on the device; no server is asked. */
export const QUERY_INVITES: TypedDocumentNode<{ local__invites: StoredInvite[] }> = gql`
  query Local__Invites {
    local__invites @client {
      ...inviteFragment
    }
  }
  ${INVITE_FRAGMENT}
`;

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

/** The invitations' part of every client but the identity gateway's. */
