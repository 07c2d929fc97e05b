/*
 * Holds the GraphQL query for the contact subjects and the mutation that creates a ticket from one
 * input object.
 */
import { businessGql } from '@/services/graphql/schemas';

export const QUERY_MOTIVES = businessGql(`
  query {
    Myprofile_motives {
      description
      id
    }
  }
`);

export const MUTATION_CRETE_TICKET = businessGql(`
  mutation ($newTicket: Myprofile_TicketInput) {
    Myprofile_createTicket(newTicket: $newTicket) {
      code
      message
      status
    }
  }
`);
