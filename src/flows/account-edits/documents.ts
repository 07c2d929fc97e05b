/*
 * Declares the GraphQL mutations for the account edits. The four identityGql documents are sent by
 * the credential and personal hooks through the client from getClient('sso'), while the token
 * document is built with businessGql. Those hooks read the selected fields back, so a field
 * dropped here is also missing from their answers.
 */
import { businessGql, identityGql } from '@/services/graphql/schemas';

export const MUTATION_CHANGE_PASSWORD = identityGql(`
  mutation ($currentPassword: String!, $newPassword: String!) {
    changePassword(currentPassword: $currentPassword, newPassword: $newPassword)
  }
`);

export const MUTATION_CHANGE_EMAIL = identityGql(`
  mutation ($newEmail: String!, $password: String!) {
    changeEmail(newEmail: $newEmail, password: $password) {
      email
      pendingEmail
    }
  }
`);

export const MUTATION_CHANGE_NAME = identityGql(`
  mutation ($newName: String!) {
    updateProfile(newName: $newName) {
      name
    }
  }
`);

/**
 * Uses the same updateProfile field as the name change; each document sends just its own variable.
 */
export const MUTATION_CHANGE_MOBILE_NUMBER = identityGql(`
  mutation ($newMobileNumber: String!) {
    updateProfile(newMobileNumber: $newMobileNumber) {
      mobileNumber
    }
  }
`);

/** No screen uses this yet. The sign-in has another document with this name, in `services/session`. */
export const MUTATION_CREATE_TOKEN = businessGql(`
  mutation ($login: String!, $password: String!, $app_version: String!) {
    createToken(login: $login, password: $password, source: app, app_version: $app_version) {
      token
      allowedServices
    }
  }
`);
