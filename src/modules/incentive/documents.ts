/*
 * Holds the GraphQL operations for requesting incentives: one request with uploaded documents, one
 * for pharmacy purchases, and a query for the purchases already sent.
 */
import { businessGql } from '@/services/graphql/schemas';

/**
 * Takes several prescriptions but exactly one receipt, all as URLs, so the files must have been
 * uploaded before this is sent.
 */
export const MUTATION_SEND_INCENTIVE_DOCUMENTS = businessGql(`
  mutation ($prescriptionUrls: [String!]!, $receiptUrl: String!, $merchantName: String!) {
    VornaWallet_requestIncentive(
      input: {
        prescriptionUrls: $prescriptionUrls
        receiptUrl: $receiptUrl
        merchantName: $merchantName
      }
    ) {
      id
      status
      accountHolder {
        id
        firstName
        document
      }
    }
  }
`);

/**
 * Takes a list, so several purchases can go out in one call.
 */
export const MUTATION_SEND_INCENTIVE_PHARMACY_DATA = businessGql(`
  mutation SendIncentivePharmacyData(
    $incentives: [VornaWallet_PharmacyBenefitIncentiveRequest!]!
  ) {
    VornaWallet_requestPharmacyBenefitIncentive(input: $incentives) {
      id
      status
      accountHolder {
        id
        firstName
        document
      }
    }
  }
`);

/**
 * Needs no variables; each result pairs a purchase code with its status.
 */
export const QUERY_INCENTIVE_PHARMACY_ALREADY_SENT = businessGql(`
  query VornaWallet_pharmacyBenefitIncentivesAlreadySent {
    VornaWallet_pharmacyBenefitIncentivesAlreadySent {
      purchaseCode
      incentiveStatus
    }
  }
`);
