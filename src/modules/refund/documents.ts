/*
 * Holds the GraphQL operations for refunds: reading requests, looking up form data, and sending a
 * request with its documents and payment account. Result types are derived from the selections, so
 * a field has to be selected here before a reader can use it, and removing one breaks its readers
 * when compiling. Hooks such as useRefundDetails and useRefundPictures wrap these documents in a
 * question that says how the answer is read.
 */
import { businessGql } from '@/services/graphql/schemas';

/**
 * Selects less per request than QUERY_GET_REFUND: no prescriptions, files or motives. The filters
 * are nullable, so the query is valid without them.
 */
export const QUERY_GET_REFUNDS = businessGql(`
  query ($filters: Refund_RefundRequestFilter) {
    Refund_refundRequests(filters: $filters) {
      id
      status
      validation
      slaColor
      source
      analist
      analysisTimestamp
      establishment {
        name
      }
      receiptNumber
      purchaseTimestamp
      requestTimestamp
      processingTimestamp
      expectedPaymentTimestamp
      deadline
      totalValue
      refundValue
    }
  }
`);

/**
 * Loads one request with its prescriptions and their items. A product comes with nothing but its
 * id here; useRefundDetails collects these ids and gets the names through
 * QUERY_GET_REFUND_PRODUCTS.
 */
export const QUERY_GET_REFUND = businessGql(`
  query ($id: ID!) {
    Refund_refundRequest(id: $id) {
      id
      status
      validation
      analist
      analysisTimestamp
      beneficiary {
        id
        name
        document {
          code
          type
        }
      }
      source
      establishment {
        id
        name
        neighborhood
        document {
          code
        }
        city {
          stateAbbrev
          name
          id
        }
      }
      receiptNumber
      purchaseTimestamp
      requestTimestamp
      processingTimestamp
      expectedPaymentTimestamp
      paymentDate
      deadline
      totalValue
      refundValue
      prescriptions {
        id
        issuedAt
        prescriber {
          id
          enrollment
          fu
          council
          name
          status
        }
        items {
          id
          product {
            id
          }
          valid
          quantity
          unitValue
          total
          reasons {
            id
            description
            alias
            rule
            reasonType
          }
          refundValue
          quantityAllowed
          details
          status
          subsidized
        }
      }
      receiptFile {
        id
        name
        createdAt
        type
        urlParameters
      }
      notes
      error
      warning
      validationDeadline
      processingDeadline
      requestMotive {
        id
        description
      }
      requestMotiveCancel {
        id
        description
      }
    }
  }
`);

/**
 * The page size comes from the caller and should equal the number of ids: for three ids
 * useRefundDetails sends 3. A smaller number could cut products off. The products sit under edges
 * and node, not in a plain list.
 */
export const QUERY_GET_REFUND_PRODUCTS = businessGql(`
  query Products_products($ids: [ID!], $refundProductsCount: Int) {
    Products_products(filter: { ids: $ids }, pagination: { first: $refundProductsCount }) {
      edges {
        node {
          id
          name
          description
          isGeneric
          industry {
            name
          }
          ean {
            code
          }
        }
      }
    }
  }
`);

/**
 * GraphQL names are case-sensitive, so ConteudoHtml has to keep its spelling here and in the code
 * that reads it.
 */
export const QUERY_TERMS_OF_ACCEPT = businessGql(`
  query ($id: String!) {
    Refund_termsOfAccept(id: $id) {
      ConteudoHtml
    }
  }
`);

/**
 * Stays inside the module and works through the query that includes it. QUERY_GET_REFUND writes
 * the same five fields out, so a new field for reasons may be needed in both places.
 */
const AllReasonDataFragment = businessGql(`
  fragment AllReasonDataFragment on Refund_Reason {
    id
    description
    alias
    rule
    reasonType
  }
`);

/**
 * The array supplies the definition for the spread in the text. Without it, the query would name a
 * fragment that it doesn't contain.
 */
export const QUERY_GET_REASON = businessGql(
  `
    query Refund_reasons($customer: ID!, $cardNumber: String!) {
      Refund_reasons(customer: $customer, cardNumber: $cardNumber) {
        ...AllReasonDataFragment
      }
    }
  `,
  [AllReasonDataFragment],
);

/**
 * Finds by CNPJ. The city comes with its state's id, abbreviation and name, which the
 * establishment in QUERY_GET_REFUND lacks.
 */
export const QUERY_GET_ESTABLISHMENT = businessGql(`
  query Refund_establishmentsByDocument($cnpj: String!) {
    Refund_establishmentsByDocument(cnpj: $cnpj) {
      id
      name
      neighborhood
      phone
      validated
      document {
        code
      }
      city {
        stateAbbrev
        name
        id
        state {
          id
          abbrev
          name
        }
      }
    }
  }
`);

/**
 * Takes no variables. FederativeUnit is derived from this selection, and the Ufs screen needs its
 * three fields to store a choice.
 */
export const QUERY_GET_STATES = businessGql(`
  query Refund_states {
    Refund_states {
      id
      abbrev
      name
    }
  }
`);

/**
 * Both variables are nullable, so one is enough: useRefundCitiesEffects sends stateAbbrev and
 * leaves state out.
 */
export const QUERY_GET_CITIES = businessGql(`
  query Refund_cities($stateAbbrev: String, $state: String) {
    Refund_cities(stateAbbrev: $stateAbbrev, state: $state) {
      id
      name
    }
  }
`);

/**
 * The variable is called uf, but the schema's argument and field are called fu. The two names meet
 * here, so callers pass uf and read fu.
 */
export const QUERY_PRESCRIBER = businessGql(`
  query Refund_prescriber($enrollment: String!, $uf: String!, $council: Refund_Council!) {
    Refund_prescriber(enrollment: $enrollment, fu: $uf, council: $council) {
      id
      enrollment
      fu
      council
      name
      status
    }
  }
`);

export const QUERY_GET_BANKS = businessGql(`
  query Refund_banks {
    Refund_banks {
      code
      codeWithName
      name
    }
  }
`);

/**
 * Looks the account up by the beneficiary's id, not by a card number. The account's type isn't
 * selected here, though the answer to MUTATION_UPDATE_PAYMENT_ACCOUNT has it, so the two result
 * types differ.
 */
export const QUERY_REFUND_PAYMENT_ACCOUNT = businessGql(`
  query Refund_paymentAccount($beneficiaryId: ID!) {
    Refund_paymentAccount(beneficiaryId: $beneficiaryId) {
      id
      name
      bank {
        code
        name
      }
      agency {
        code
        digit
      }
      account {
        code
        digit
      }
      document {
        code
        type
      }
    }
  }
`);

/**
 * Takes the account as one required input and answers with the account's data, so the caller can
 * show the result without asking again.
 */
export const MUTATION_UPDATE_PAYMENT_ACCOUNT = businessGql(`
  mutation Refund_updatePaymentAccount(
    $beneficiary: ID!
    $bankAccount: Refund_PaymentAccountInput!
  ) {
    Refund_updatePaymentAccount(beneficiary: $beneficiary, bankAccount: $bankAccount) {
      id
      name
      bank {
        code
        name
      }
      agency {
        code
        digit
      }
      document {
        code
        type
      }
      account {
        code
        digit
        type
      }
    }
  }
`);

/**
 * Adds one document per call. The answer's id is what later steps can refer to.
 */
export const MUTATION_ADD_DOCUMENT = businessGql(`
  mutation Refund_addDocument($source: Refund_FileSource!, $type: Refund_DocumentType!) {
    Refund_addDocument(source: $source, type: $type) {
      id
      name
      createdAt
      type
    }
  }
`);

/**
 * The answer is a short form without amounts or prescriptions. For the full request,
 * QUERY_GET_REFUND can be asked with the returned id.
 */
export const MUTATION_REQUEST_REFUND = businessGql(`
  mutation ($request: Refund_RequestRefundInput!, $cardNumber: String) {
    Refund_requestRefund(request: $request, cardNumber: $cardNumber) {
      id
      status
      validation
      source
      analist
      analysisTimestamp
      beneficiary {
        id
        name
      }
      establishment {
        id
        name
      }
      receiptNumber
      purchaseTimestamp
    }
  }
`);

/**
 * Reports its outcome in the answer itself, so a call without a GraphQL error can still carry a
 * success of false. The caller has to look at that field.
 */
export const MUTATION_REQUEST_REFUND_REGISTER_URLS = businessGql(`
  mutation ($request: Refund_RequestRefundUrls!) {
    Refund_registerUrls(request: $request) {
      message
      success
    }
  }
`);

/**
 * Returns the addresses in two groups, which useRefundPictures cleans of gaps before the screens
 * see them.
 */
export const QUERY_REQUEST_REFUND_URLS_DATA = businessGql(`
  query ($request: Refund_RequestRefundUrlsData!) {
    Refund_readUrls(request: $request) {
      prescription
      purchase
    }
  }
`);
