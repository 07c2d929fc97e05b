/*
 * Defines the GraphQL documents that load the profiles of a person and change the admin right of
 * one profile. They build on each other: the query spreads the beneficiary fragment, which spreads
 * the person fragment. A field added to a fragment is therefore requested for the beneficiary, the
 * holder and all dependents alike.
 */
import { businessGql } from '@/graphql/schemas';

// These select the old dependent number of each person; `documents.ts` has its own documents of the
// same names, which select the temporary card instead.

export const PERSON_FRAGMENT = businessGql(`
  fragment personFragment on Beneficiary_Individual {
    name
    shortName
    identity
    gender
    birth
    emails {
      email
    }
    phones {
      phone
    }
  }
`);

/**
 * The text only names `personFragment`; the list after it supplies the definition, without which
 * the spread would be unknown.
 */
export const BENEFICIARY_FRAGMENT = businessGql(
  `
  fragment beneficiaryFragment on Beneficiary_Beneficiary {
    id
    status
    identityPatched
    person {
      ...personFragment
    }
    activeCard {
      number
    }
    profile {
      id
      companyProfile
      admin
      isHolder
    }
    legacy {
      dependent
    }
  }
`,
  [PERSON_FRAGMENT],
);

/**
 * GraphQL forbids fragments that contain themselves, so the family is written out level by level:
 * the beneficiary, its dependents, the holder and the holder's dependents. Only the beneficiary
 * fragment is listed, as it brings the person fragment along.
 */
export const QUERY_BENEFICIARY_PROFILES_BY_IDENTITY = businessGql(
  `
  query Beneficiary_profilesByIdentity {
    Beneficiary_profilesByIdentity {
      id
      companyProfile
      admin
      beneficiary {
        ...beneficiaryFragment
        dependents {
          ...beneficiaryFragment
        }
        holder {
          ...beneficiaryFragment
          dependents {
            ...beneficiaryFragment
          }
        }
      }
      isHolder
      company {
        group {
          id
          name
        }
        name
        businessName
        id
        parameters {
          name
          value
          description
          type
        }
      }
      companyFirebaseParameters {
        __typename
        urlBanner
        isCopaymentBenefitEnabled
        statmentColumnTexts {
          first
          second
          third
        }
      }
    }
  }
`,
  [BENEFICIARY_FRAGMENT],
);

/** Grants or withdraws the right to administer the family. */
export const MUTATION_UPDATE_PROFILE_ADMIN = businessGql(`
  mutation UpdateProfileAdmin($profileId: ID!, $admin: Boolean!) {
    Beneficiary_updateProfileAdmin(profileId: $profileId, admin: $admin)
  }
`);
