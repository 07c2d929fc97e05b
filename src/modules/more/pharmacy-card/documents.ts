/*
 * Requests a temporary card number together with its creation and expiry times and a name.
 */
import { businessGql } from '@/services/graphql/schemas';

export const CREATE_TEMPORARY_CARD = businessGql(`
  mutation Beneficiary_generateTemporaryCard($input: Beneficiary_GenerateTemporaryCardInput!) {
    Beneficiary_generateTemporaryCard(input: $input) {
      temporaryCardNumber
      created_at
      expire_at
      name
    }
  }
`);
