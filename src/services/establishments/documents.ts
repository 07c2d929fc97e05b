/*
 * Defines the query that lists establishments for a filter and the mutation that bookmarks one.
 * Each spreads a fragment by name and needs that fragment in the list after its text.
 * `useFindEstablishments` runs the query and takes the type of its filter from it.
 */
import { businessGql } from '@/services/graphql/schemas';

const ESTABLISHMENT_FRAGMENT = businessGql(`
  fragment establishmentFragment on Establishment_Establishment {
    address
    authorizedScanPrescription
    city
    companyName
    complement
    distance
    hasDelivery
    hasScanner
    id
    initialTradeName
    is24Hours
    isBookmarked
    isChemist
    isClinic
    isHomeopathy
    isIndustry
    latitude
    longitude
    neighborhood
    phoneNumber
    requiredScanPrescription
    scanPrescription
    tradeName
    uf
    urlLogo
  }
`);

/**
 * The mutation answers with a status, not with the establishment, so its answer doesn't carry the
 * new `isBookmarked`.
 */
const BOOKMARK_ESTABLISHMENT_FRAGMENT = businessGql(`
  fragment bookmarkEstablishmentFragment on Establishment_MessageStatus {
    message
    status
    code
  }
`);

export const QUERY_ESTABLISHMENTS = businessGql(
  `
    query Establishment_establishments($filter: Establishment_FilterInput!) {
      Establishment_establishments(filter: $filter) {
        ...establishmentFragment
      }
    }
  `,
  [ESTABLISHMENT_FRAGMENT],
);

/**
 * Unlike the filter of the query, `$bookmark` may be null by its type.
 */
export const MUTATION_BOOKMARK_ESTABLISHMENT = businessGql(
  `
    mutation Establishment_bookmarkEstablishment($bookmark: Establishment_BookmarkInput) {
      Establishment_bookmarkEstablishment(bookmark: $bookmark) {
        ...bookmarkEstablishmentFragment
      }
    }
  `,
  [BOOKMARK_ESTABLISHMENT_FRAGMENT],
);
