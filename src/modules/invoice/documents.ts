/*
 * Defines the two requests that save an invoice for a purchase, one with an access key and one for
 * a service invoice. Both name the sale by its authorization number and date, and both ask for the
 * same result fields, so useInvoiceService can judge either answer in the same way.
 */
import { businessGql } from '@/services/graphql/schemas';

export const MUTATION_SAVE_INVOICE = businessGql(`
  mutation (
    $storeIdentity: String!
    $authorizationNumber: Float!
    $saleDate: DateTime!
    $invoiceCode: String
  ) {
    TIP_saveInvoiceData(
      storeIdentity: $storeIdentity
      authorizationNumber: $authorizationNumber
      saleDate: $saleDate
      invoiceCode: $invoiceCode
    ) {
      status
      statusCode
      statusMessage
    }
  }
`);

/**
 * The variables must keep the names that invoiceOf uses in its data, because save spreads that
 * object straight into them. Here invoiceCode is the invoice's number, not an access key.
 */
export const MUTATION_SAVE_INVOICE_SERVICE = businessGql(`
  mutation (
    $storeIdentity: String!
    $authorizationNumber: Float!
    $saleDate: DateTime!
    $invoiceCode: String!
    $invoiceAuthProtocol: String!
    $invoiceCity: String!
    $invoiceUf: String!
  ) {
    TIP_saveInvoiceServiceData(
      storeIdentity: $storeIdentity
      authorizationNumber: $authorizationNumber
      saleDate: $saleDate
      invoiceCode: $invoiceCode
      invoiceAuthProtocol: $invoiceAuthProtocol
      invoiceCity: $invoiceCity
      invoiceUf: $invoiceUf
    ) {
      status
      statusCode
      statusMessage
    }
  }
`);
