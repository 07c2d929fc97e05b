/*
 * Holds the mutation that both the sign-in and the password check send.
 */
import { businessGql } from '@/services/graphql/schemas';

export const MUTATION_CREATE_TOKEN = businessGql(`
  mutation SSO_OAUTH_createToken($input: SSO_OAUTH_mutationInput_createToken_input_Input) {
    SSO_OAUTH_createToken(input: $input) {
      access_token
      refresh_token
    }
  }
`);
