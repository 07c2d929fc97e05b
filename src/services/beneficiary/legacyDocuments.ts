import { businessGql } from '@/services/graphql/schemas';
import { PERSON_FRAGMENT } from './documents';
import { PROFILES_QUERY } from './profilesQuery';

// These select the old dependent number of each person; `documents.ts` has its own documents of the
// same names, which select the temporary card instead.

export { MUTATION_UPDATE_PROFILE_ADMIN, PERSON_FRAGMENT } from './documents';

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

export const QUERY_BENEFICIARY_PROFILES_BY_IDENTITY = businessGql(PROFILES_QUERY, [
  BENEFICIARY_FRAGMENT,
]);
