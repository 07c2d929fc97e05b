import { businessGql } from '@/services/graphql/schemas';
import { PROFILES_QUERY } from './profilesQuery';

/** No screen uses this yet. */
export const RECORD_FRAGMENT = businessGql(`
  fragment recordFragment on Beneficiary_ParameterRecord {
    name
    value
    description
    type
  }
`);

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

const BENEFICIARY_FRAGMENT = businessGql(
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
    temporaryCard {
      temporaryCardNumber
      created_at
      expire_at
    }
  }
`,
  [PERSON_FRAGMENT],
);

/** No screen uses this yet. */
export const DEPENDENT_FRAGMENT = businessGql(`
  fragment beneficiaryDependentFragment on Beneficiary_Beneficiary {
    activeCard {
      number
    }
    person {
      name
    }
  }
`);

/** The person's profiles with the temporary cards of the family. */
export const QUERY_BENEFICIARY_PROFILES_BY_IDENTITY = businessGql(PROFILES_QUERY, [
  BENEFICIARY_FRAGMENT,
]);

/** The companies of the person with a CPF. Works without a sign-in. */
export const QUERY_BENEFICIARY_PROFILES_BY_IDENTITY_DOCUMENT = businessGql(`
  query Beneficiary_profilesByIdentity($identity: String) {
    Beneficiary_profilesByIdentity(identity: $identity) {
      id
      company {
        group {
          id
          name
        }
        id
        parameters {
          name
          value
          description
          type
        }
      }
    }
  }
`);

/** No screen uses this yet. */
export const QUERY_BENEFICIARY_BY_CARD = businessGql(
  `
  query Beneficiary_beneficiaryByCard($cardNumber: String!) {
    Beneficiary_beneficiaryByCard(cardNumber: $cardNumber) {
      id
      status
      person {
        ...personFragment
      }
      activeCard {
        number
      }
      company {
        name
        businessName
        group {
          id
          name
        }
      }
    }
  }
`,
  [PERSON_FRAGMENT],
);

export const MUTATION_UPDATE_DEPENDENT = businessGql(
  `
  mutation ($beneficiaryID: ID!, $data: Beneficiary_BeneficiaryDataUpdateInput!) {
    Beneficiary_updateDependent(beneficiaryID: $beneficiaryID, data: $data) {
      ...beneficiaryFragment
      dependents {
        ...beneficiaryFragment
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

/** Creates a temporary number for a pharmacy card, or gives the number that is still valid. */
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
