/*
 * Holds the GraphQL requests for products: two searches, the name suggestions, the favourites, and
 * the change of a bookmark. The result types of the searches and favourites are the input of
 * `parse.ts`, which flattens them for the lists. Three requests repeat the same product fields, so
 * a field that all lists need has to be added to each of them.
 */
import { businessGql } from '@/services/graphql/schemas';

// The searches and favourites share no fragment, because it would name the type of a product. If the gateway
// called it otherwise, it would refuse all of them.

export const QUERY_FIND_PRODUCT = businessGql(`
  query Products_products($ean: String, $name: String, $beneficiaryId: ID) {
    Products_products(
      filter: { ean: $ean, name: $name, marketable: true, hasEAN: true, nameBetween: false }
    ) {
      edges {
        node {
          id
          eanInformation {
            codeEan
            active
          }
          name
          description
          activePrinciple {
            id
            active
            name
          }
          isGeneric
          productLPM {
            id
            discount
          }
          industry {
            id
            name
          }
          benefits {
            active
          }
          ean {
            code
          }
          bookmark(beneficiary: { id: $beneficiaryId }) {
            isBookmarked
          }
        }
      }
    }
  }
`);

/**
 * Asks for `purchaseInfo` instead of `bookmark`, so the products parsed from this answer all have
 * `selected: false`, whether they are favourites or not. The card number is required here. A name
 * or EAN that is left out of the variables is also left out of the filter.
 */
export const QUERY_FIND_PRODUCT_WITH_RULES = businessGql(`
  query Products_products($ean: String, $name: String, $cardNumber: String!) {
    Products_products(filter: { ean: $ean, name: $name, marketable: true, hasEAN: true }) {
      edges {
        node {
          id
          eanInformation {
            codeEan
            active
          }
          name
          description
          activePrinciple {
            id
            active
            name
          }
          isGeneric
          productLPM {
            id
            discount
          }
          industry {
            id
            name
          }
          benefits {
            active
          }
          ean {
            code
          }
          purchaseInfo(cardNumber: $cardNumber) {
            allowedToBuy
            mustHavePrescription
            allowance
            allowanceWithoutPrescription
            CID
          }
        }
      }
    }
  }
`);

/**
 * The answer holds names without ids, so a suggestion can't be opened as a product before another
 * request has found it.
 */
export const QUERY_SUGGESTIONS = businessGql(`
  query ($name: String!) {
    Products_suggestions(filter: { term: $name, between: false }) {
      name
    }
  }
`);

/**
 * The beneficiary is used twice: to choose the list and to read the bookmark of each product in
 * it. `CID` is not requested here, so it is undefined in parsed favourites, unlike in a search
 * with rules.
 */
export const QUERY_FIND_BENEFICIARY_BOOKMARKS = businessGql(`
  query ($beneficiary: Products_BeneficiaryInput!, $cardNumber: String!) {
    Products_beneficiaryBookmarks(beneficiary: $beneficiary) {
      id
      eanInformation {
        codeEan
        active
      }
      name
      description
      activePrinciple {
        id
        active
        name
      }
      isGeneric
      productLPM {
        id
        discount
      }
      benefits {
        active
      }
      industry {
        id
        name
      }
      ean {
        code
      }
      bookmark(beneficiary: $beneficiary) {
        isBookmarked
      }
      purchaseInfo(cardNumber: $cardNumber) {
        allowedToBuy
        mustHavePrescription
        allowance
        allowanceWithoutPrescription
      }
    }
  }
`);

/**
 * The variables carry no wanted state, only the product. The caller learns from `isBookmarked` in
 * the answer which state the product has now.
 */
export const MUTATION_SET_BOOKMARK = businessGql(`
  mutation ($beneficiary: Products_BeneficiaryInput!, $productId: ID!) {
    Products_toggleBookmark(beneficiary: $beneficiary, productId: $productId) {
      isBookmarked
      product {
        id
        name
        description
        isGeneric
      }
    }
  }
`);
