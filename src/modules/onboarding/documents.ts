/*
 * Holds the GraphQL operations for registration, changing an unconfirmed e-mail, password recovery
 * and session renewal. Each is bound to one of two schemas, identity or business, and has to be
 * sent to the service with that schema. Recovery by SMS can chain four of them: look up the user,
 * send a code, exchange the code for a token, then set the password with that token.
 */
import { businessGql, identityGql } from '@/services/graphql/schemas';

export const MUTATION_CHANGE_NO_ACCESS_EMAIL = identityGql(`
  mutation changeUnconfirmedEmail($newEmail: String!, $oldEmail: String!, $password: String!) {
    changeUnconfirmedEmail(newEmail: $newEmail, oldEmail: $oldEmail, password: $password) {
      email
      pendingEmail
    }
  }
`);

/**
 * Enrollment, phoneNumber and source may be null. The profiles list may be empty but may not
 * contain null. The phone number goes in as phoneNumber and comes back as mobileNumber.
 */
export const MUTATION_CREATE_PROFILED_USER = businessGql(`
  mutation createProfiledUser(
    $name: String!
    $email: String!
    $enrollment: String
    $identity: String!
    $phoneNumber: String
    $source: String
    $kind: UserKindEnum!
    $profiles: [ProfileInputType!]!
  ) {
    createProfiledUser(
      name: $name
      email: $email
      enrollment: $enrollment
      identity: $identity
      phoneNumber: $phoneNumber
      source: $source
      kind: $kind
      profiles: $profiles
    ) {
      id
      uuid
      email
      enrollment
      status
      name
      identity
      mobileNumber
    }
  }
`);

/**
 * Has no selection of fields, so the result is a plain value and not an object.
 */
export const MUTATION_SENDPASSWORDRECOVERY = identityGql(`
  mutation SendRecoveryPassword($user: ID!) {
    sendPasswordRecoveryInstructions(user: $user)
  }
`);

/**
 * An operation without a name is valid only while it is the sole one in its document.
 */
export const QUERY_USER_DATA_BY_IDENTITY = identityGql(`
  query ($identity: String!) {
    userDataByIdentity(identity: $identity) {
      mobileNumber
      email
      userName
      id
    }
  }
`);

export const MUTATION_SEND_TOKEN_SMS = identityGql(`
  mutation sendSmsVerificationCode($mobileNumber: String!, $userId: Int) {
    sendSmsVerificationCode(mobileNumber: $mobileNumber, userId: $userId) {
      message
      status
    }
  }
`);

/**
 * The code is an Int, so typed text has to be turned into a number first. The email and token it
 * returns fit the first two variables of resetPassword.
 */
export const MUTATION_RESET_TOKEN_BY_SMS = identityGql(`
  mutation resetPasswordTokenBySms(
    $mobileNumber: String!
    $verificationCode: Int!
    $userId: Int
  ) {
    resetPasswordTokenBySms(
      mobileNumber: $mobileNumber
      verificationCode: $verificationCode
      userId: $userId
    ) {
      email
      token
    }
  }
`);

export const MUTATION_RESET_PASSWORD = identityGql(`
  mutation resetPassword($email: String!, $token: String!, $password: String!) {
    resetPassword(email: $email, token: $token, password: $password) {
      createdAt
    }
  }
`);

/**
 * The result keeps the snake_case names, so callers read access_token and refresh_token.
 */
export const MUTATION_REFRESH_TOKEN = businessGql(`
  mutation SSO_OAUTH_refreshToken($input: SSO_OAUTH_mutationInput_refreshToken_input_Input) {
    SSO_OAUTH_refreshToken(input: $input) {
      access_token
      refresh_token
    }
  }
`);

/** No screen uses this yet. */
export const MUTATION_SEND_CREATE_ACCOUNT = identityGql(`
  mutation CreateAccount(
    $name: String!
    $email: String!
    $cpf: String!
    $password: String!
    $phoneNumber: String
  ) {
    createUser(
      name: $name
      email: $email
      identity: $cpf
      password: $password
      phoneNumber: $phoneNumber
    ) {
      id
      uuid
      email
      status
      name
      identity
      mobileNumber
    }
  }
`);

/** No screen uses this yet. */
export const MUTATION_UPDATEPROFILE = identityGql(`
  mutation UpdateProfile($newName: String, $newCustomersCodes: [String!]) {
    updateProfile(newName: $newName, newCustomersCodes: $newCustomersCodes) {
      id
      email
      status
      type
      name
      identity
      professionalLicense
      permissions {
        service
        industries
      }
      customersCodes
      socialMediaAvatarUrl
      tavelmiraAcessoIdCredenciado
    }
  }
`);

/**
 * Takes no variables, so the caller cannot choose whose profile comes back.
 */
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
