/*
 * Declares the GraphQL operations for stored prescriptions and for the checks of pictures. One
 * shared fragment feeds both prescription lists and the `Prescription` type, so a field added to
 * it reaches all three at once. Sending a picture uses three of the operations in order: the list
 * by card finds what an earlier attempt has registered, the add mutation returns an id, and the
 * bind mutation takes such ids together with a transaction.
 */
import { businessGql, type ResultOf } from '@/services/graphql/schemas';

const PRESCRIPTION_FRAGMENT = businessGql(`
  fragment prescriptionFragment on Prescription_Prescription {
    id
    uploadedAt
    deletedAt
    expiresAt
    source
    file
    name
    cardNumber
    identity
    storage
  }
`);

/** A prescription that was sent, as the service knows it. */
export type Prescription = ResultOf<typeof PRESCRIPTION_FRAGMENT>;

/**
 * `sendItem` runs this once for each card of the family before it repeats a failed attempt, and
 * compares `storage` and `uploadedAt` of the results, so the fragment must keep both fields.
 */
export const QUERY_GET_PRESCRIPTIONS_BY_CARD = businessGql(
  `
    query ($cardNumber: String!) {
      Prescription_prescriptionsByCard(cardNumber: $cardNumber) {
        ...prescriptionFragment
      }
    }
  `,
  [PRESCRIPTION_FRAGMENT],
);

export const QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION = businessGql(
  `
    query ($cardNumber: String!, $transactions: Prescription_TransactionInput!) {
      Prescription_prescriptionsOfTransaction(cardNumber: $cardNumber, transaction: $transactions) {
        ...prescriptionFragment
      }
    }
  `,
  [PRESCRIPTION_FRAGMENT],
);

/**
 * The `id` is needed for the later binding; an answer without one counts as a failure in
 * `sendItem`.
 */
export const MUTATION_ADD_PRESCRIPTION = businessGql(`
  mutation ($url: Prescription_URL!, $uploadInfo: Prescription_UploadInfo!) {
    Prescription_addPrescription(source: { url: $url }, uploadInfo: $uploadInfo) {
      id
      storage
    }
  }
`);

/**
 * Takes a list, so that the new prescriptions of a run are bound by one request, which succeeds or
 * fails for all of them.
 */
export const MUTATION_BIND_PRESCRIPTION = businessGql(`
  mutation ($prescriptionsIDs: [ID!]!, $transaction: Prescription_TransactionInput!) {
    Prescription_bindPrescription(prescriptionIDs: $prescriptionsIDs, transaction: $transaction)
  }
`);

export const MUTATION_REMOVE_PRESCRIPTION = businessGql(`
  mutation ($id: ID!) {
    Prescription_removePrescription(id: $id)
  }
`);

export const QUERY_CHECK_PRESCRIPTION_VALIDATION_AI = businessGql(`
  query PrescriptionProcessor_checkPrescriptionValidationAI(
    $input: PrescriptionProcessor_CheckPrescriptionValidationAIArgs!
  ) {
    PrescriptionProcessor_checkPrescriptionValidationAI(input: $input)
  }
`);

export const QUERY_VALIDATE_PRESCRITION_AI = businessGql(`
  query PrescriptionProcessor_validatePrescritionAI(
    $input: PrescriptionProcessor_ValidatePrescritionAIArgs!
  ) {
    PrescriptionProcessor_validatePrescritionAI(input: $input) {
      valid
      invalidPrescriptionMessage
    }
  }
`);

export const LIST_REJECTED_PRESCRIPTION_PRE_TRANSACTION = businessGql(`
  query PrescriptionProcessor_listRejectedPrescriptionPreTransaction(
    $inputs: PrescriptionProcessor_ListRejectedPrescriptionPreTransactionAuditInput
  ) {
    PrescriptionProcessor_listRejectedPrescriptionPreTransaction(inputs: $inputs) {
      edges {
        node {
          url
          status
          fileNameStorage
          reasons
          beneficiary {
            cardNumber
            name
          }
          createdAt
        }
      }
      pageInfo {
        hasNextPage
        hasPreviousPage
        totalCount
        totalPageCount
        perPage
        currentPage
      }
    }
  }
`);
