/*
 * Holds the GraphQL documents for loading statements and rating purchases, built from shared
 * fragments. Owner and dependents use the same fragments for cycles and purchases, so the same
 * code can reduce both to the purchases of one cycle. A document that spreads a fragment also
 * lists it in the second argument, so a new spread needs both changes. The mappers read these
 * field names directly, so a renamed or dropped field has to change there too.
 */
import { businessGql } from '@/services/graphql/schemas';

/**
 * Used for whole cycles, purchases and single items alike. The code that reads these amounts
 * counts a missing one as 0.
 */
const PAYMENT_INFO_FRAGMENT = businessGql(`
  fragment paymentInfo on Statement_PaymentInfo {
    total
    payroll
    cash
    subsidized
    card
  }
`);

/**
 * Both ways of finding a cycle depend on these fields: `findCycle` matches the `id`, while
 * `massifiedBalance` compares `starts` and `ends` across family members.
 */
const CYCLE_FRAGMENT = businessGql(`
  fragment cycleInfo on Statement_Cycle {
    id
    starts
    ends
  }
`);

/**
 * `payment` and `massified` are asked for twice on purpose: those of the purchase feed the totals
 * of a member, those inside `items` the single products. A purchase without `payment` is left out
 * of the member's list, and one without items gets no details.
 */
const PURCHASE_FRAGMENT_FIELDS = businessGql(
  `
  fragment purchaseFields on Statement_Purchase {
    id
    cardNumber
    authorization {
      id
    }
    sequence
    timestamp
    store {
      id
      companyName
      location {
        address
        neighborhood
        city
      }
    }
    items {
      quantity
      isSpecialProgram
      product {
        name
        industry {
          name
        }
        description
      }
      payment {
        ...paymentInfo
      }
      massified {
        pmc
        productValue
        discount
      }
    }
    prescriptionSent
    payment {
      ...paymentInfo
    }
    massified {
      pmc
      productValue
      discount
    }
    rating {
      level
      description
      source
    }
    danfeKeySended
  }
`,
  [PAYMENT_INFO_FRAGMENT],
);

/** The pagination applies to the cycles of the card's owner and to those of each dependent. */
export const QUERY_STATEMENT_BENEFICIARY_BY_CARD = businessGql(
  `
  query ($cardNumber: Statement_CardNumber!, $pagination: Statement_PaginationInput!) {
    Statement_beneficiaryByCard(cardNumber: $cardNumber) {
      id
      name
      cardNumber
      currentCycle {
        familyBalance: balance(scope: FAMILY) {
          ...paymentInfo
        }
        balance(scope: SELF) {
          ...paymentInfo
        }
      }
      features {
        showLimit
        showBalance
        showRenewDate
      }
      credit {
        period
        amount
        validity
        balance
        specialCredit {
          specialAmount
          specialbalance
          specialTitle
        }
      }
      cycles(pagination: $pagination) {
        edges {
          cursor
          node {
            purchases {
              edges {
                node {
                  ...purchaseFields
                }
              }
            }
            familyBalance: balance(scope: FAMILY) {
              ...paymentInfo
            }
            balance(scope: SELF) {
              ...paymentInfo
            }
            ...cycleInfo
          }
        }
      }
      dependents {
        name
        cardNumber
        cycles(pagination: $pagination) {
          edges {
            cursor
            node {
              purchases {
                edges {
                  node {
                    ...purchaseFields
                  }
                }
              }
              balance(scope: SELF) {
                ...paymentInfo
              }
              ...cycleInfo
            }
          }
        }
      }
    }
  }
`,
  [PURCHASE_FRAGMENT_FIELDS, PAYMENT_INFO_FRAGMENT, CYCLE_FRAGMENT],
);

/** Loads only the dates of the cycles. */
export const QUERY_GET_CYCLES = businessGql(
  `
  query ($cardNumber: Statement_CardNumber!, $pagination: Statement_PaginationInput!) {
    Statement_beneficiaryByCard(cardNumber: $cardNumber) {
      cycles(pagination: $pagination) {
        edges {
          cursor
          node {
            ...cycleInfo
          }
        }
      }
    }
  }
`,
  [CYCLE_FRAGMENT],
);

/**
 * Gives back the same three fields as `rating` in the purchase fragment. The answer doesn't name
 * the purchase, so the caller has to remember which one it rated.
 */
export const MUTATION_RATING_PURCHASES = businessGql(`
  mutation ($purchase: Statement_PurchaseRatingInput!, $rating: Statement_RatingInput!) {
    Statement_ratePurchase(purchase: $purchase, rating: $rating) {
      level
      description
      source
    }
  }
`);
