import { gql, type TypedDocumentNode } from '@apollo/client';
import { resolvers } from '@/services/graphql/localInvites';
import { type LocalInvite, typeDefs } from '@/services/graphql/localStore';
import { businessGql, identityGql } from '@/services/graphql/schemas';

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

export const INVITE_FRAGMENT: TypedDocumentNode<StoredInvite> = gql`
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

export const MUTATION_PRE_REGISTER = businessGql(`
  mutation VornaWallet_preRegister($input: VornaWallet_PreRegisterRequest!) {
    VornaWallet_preRegister(input: $input) {
      id
      createdAt
    }
  }
`);

export const QUERY_TASTING_USER_BY_EMAIL = businessGql(`
  query VornaWallet_findPreRegisterByEmail($email: String!) {
    VornaWallet_findPreRegisterByEmail(email: $email) {
      id
      document
      email
      status
    }
  }
`);

export const MUTATION_UPDATE_GIFT_CARD_REQUEST_USER_DATA = businessGql(`
  mutation VornaWallet_updateGiftCardRequestUserDataByCardId(
    $cardId: String!
    $input: VornaWallet_GiftCardRequestUserData!
  ) {
    VornaWallet_updateGiftCardRequestUserDataByCardId(cardId: $cardId, input: $input) {
      id
      createdAt
    }
  }
`);

export const QUERY_GIFT_CARD = businessGql(`
  query VornaWallet_giftCardRequests($document: String!) {
    VornaWallet_giftCardRequests(filter: $document) {
      items {
        id
        maskedPan
        cardId
        fullName
        postalCode
        street
        number
        complement
        neighborhood
        city
        state
        reference
        document
        motherName
        birthDate
        email
        phoneNumber
        accountHolder {
          document
          firstName
          lastName
          motherName
          email
          birthDate
          phoneNumber
        }
      }
    }
  }
`);

/** The invitations' part of every client but the identity gateway's. */
export default { typeDefs, resolvers };
