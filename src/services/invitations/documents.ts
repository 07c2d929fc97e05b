/*
 * Defines the mutation that `sendInvitation` runs; the variable names, `emailAdress` included,
 * must match the keys passed there.
 */
import { businessGql } from '@/services/graphql/schemas';

export const MUTATION_SEND_INVITATION = businessGql(`
  mutation ($name: String!, $emailAdress: String!, $subject: String!) {
    Myprofile_sendInvitation(name: $name, emailAdress: $emailAdress, subject: $subject) {
      code
      message
      status
    }
  }
`);
